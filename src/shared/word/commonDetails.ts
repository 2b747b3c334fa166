import type { CommonWord } from "@/data/words/DecoratedWord";

type Text = string | null;

export type Sentence = { e_sentence: string; c_sentence: Text; sentence_url: Text };
export type Phrase = {
  phrase: string;
  e_sentence: Text;
  c_sentence?: Text;
  sentence_url: Text;
};

const places = [1, 2, 3] as const;

/** The numbered columns of a word as lists, without those that are empty. */
export const commonDetails = (word: CommonWord) => ({
  sentences: places.flatMap((n): Sentence[] => {
    const e_sentence = word[`e_sentence_${n}`];
    if (!e_sentence) return [];
    const [c_sentence, sentence_url] = [
      word[`c_sentence_${n}`],
      word[`e_sentence_url_${n}`],
    ];
    return [{ e_sentence, c_sentence, sentence_url }];
  }),
  phrases: places.flatMap((n): Phrase[] => {
    const phrase = word[`phrase_${n}`];
    if (!phrase) return [];
    return [
      {
        phrase,
        e_sentence: word[`phrase_e_sentence_${n}`],
        c_sentence: word[`phrase_c_sentence_${n}`],
        sentence_url: word[`phrase_e_sentence_url_${n}`],
      },
    ];
  }),
});
