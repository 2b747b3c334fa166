import type { KoreanDetails } from "./DecoratedWord";
import { textOf, type Meanings, type WordRow } from "./partOfSpeech";

const places = [1, 2, 3];

export function koreanDetails(word: WordRow, meanings: Meanings): KoreanDetails {
  return {
    pos: Object.entries(meanings).map(([sign, content]) => ({ sign, content })),
    sentences: places
      .filter((n) => textOf(word, `k_sentence_${n}`))
      .map((n) => ({
        k_sentence: textOf(word, `k_sentence_${n}`),
        k_sentence_spelling: textOf(word, `k_sentence_spelling_${n}`),
        c_sentence: textOf(word, `c_sentence_${n}`),
        k_sentence_url: textOf(word, `k_sentence_url_${n}`),
      })),
    supplements: places
      .map((n) => ({ title: "補充", supplement: textOf(word, `supplement_${n}`) }))
      .filter(({ supplement }) => supplement),
  };
}
