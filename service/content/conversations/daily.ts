import { written } from "../words/markup";
import { conversations } from "./conversations";

const books = conversations
  .map(({ sentence }) =>
    sentence.flatMap(({ section }) => section.flatMap(({ content }) => content)),
  )
  .filter((sentences) => sentences.length > 0);

/** From another book each day, and through all of its sentences; the day counts from anywhere. */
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
