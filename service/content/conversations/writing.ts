import { settings } from "../../settings";
import { addressesAt } from "../catalogue/addresses";
import { fileNameOf, type Speaker, type Spoken } from "../recording/spoken";
import { relatedWord } from "./relatedWords";
import type { Chapter, ConversationBook, Dialogue, Sentence } from "./types";
import { wordsOf } from "./words";

const { sound } = addressesAt(settings.origin);

/**
 * A sentence, its meaning, and words of it that stand in a sample word book. One without blanks has
 * a "|" wherever a learner would cut it.
 */
type Written = [text: string, chinese: string, ...words: string[]];

type Titled<Content> = { title: string; content: Content };
type WrittenChapter<Content> = { title: string; sections: Titled<Content>[] };

export const sentences = (title: string, ...written: Written[]): Titled<Sentence[]> => ({
  title,
  content: written.map((sentence) => ({
    ...sentenceBy("woman", sentence),
    words: wordsOf(sentence[0]),
  })),
});

type Character = { name: string; color: string; voice: Speaker };

/** The first character is the one that stands on the learner's side. */
export function dialogue<Name extends string>(
  title: string,
  cast: { [Key in Name]: Character },
  ...lines: [who: NoInfer<Name>, ...Written][]
): Titled<Dialogue> {
  const [main] = Object.values<Character>(cast);
  return {
    title,
    content: {
      mainCharacter: main.name,
      conversationData: lines.map(([who, ...written]) => {
        const { name, color, voice } = cast[who];
        return { character: name, color, ...sentenceBy(voice, written) };
      }),
    },
  };
}

export const chapter = <Content>(
  title: string,
  ...sections: Titled<Content>[]
): WrittenChapter<Content> => ({ title, sections });

/**
 * Numbers the sections through the whole book, those with dialogues after those with sentences. The
 * chapters of each kind are numbered by themselves. Learners' favourites and diaries hold these
 * numbers, so a published book keeps its order.
 */
export function conversationBook(
  bookCode: string,
  written: {
    sentence: WrittenChapter<Sentence[]>[];
    conversation: WrittenChapter<Dialogue>[];
  },
): ConversationBook {
  let sectionCount = 0;
  const numbered = <Content>(chapters: WrittenChapter<Content>[]): Chapter<Content>[] =>
    chapters.map(({ title, sections }, index) => ({
      code: twoDigits(index + 1),
      title,
      section: sections.map((section) => ({
        code: twoDigits(++sectionCount),
        ...section,
      })),
    }));
  return {
    bookCode,
    sentence: numbered(written.sentence),
    conversation: numbered(written.conversation),
  };
}

const twoDigits = (number: number) => String(number).padStart(2, "0");

function sentenceBy(voice: Speaker, [text, translate, ...words]: Written) {
  const sentence = text.replaceAll("|", "");
  const spoken: Spoken = [[voice, sentence]];
  return {
    sentence,
    translate,
    audio: sound(`conversations/${fileNameOf(spoken)}`),
    wordInfo: words.map((word) => relatedWord(word)),
    spoken,
  };
}
