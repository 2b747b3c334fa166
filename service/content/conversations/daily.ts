import { written } from "../words/markup";
import { conversations } from "./conversations";

const books = conversations
  .map(({ sentence }) =>
    sentence.flatMap(({ section }) => section.flatMap(({ content }) => content)),
  )
  .filter((sentences) => sentences.length > 0);

/** Each day another book has its turn, with its next sentence. `day` counts from any fixed day. */
export function sentenceOfDay(day: number) {
  const sentences = books[day % books.length];
  const turn = Math.floor(day / books.length);
  const { sentence, translate, audio } = sentences[turn % sentences.length];
  return {
    conversation: written(sentence),
    conversation_ch: translate,
    audio_url: audio,
  };
}
