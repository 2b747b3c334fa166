import type { JapaneseDetails, JapaneseRelation, LearningFocus } from "./DecoratedWord";
import { partOfSpeechJp, textOf, type WordRow } from "./partOfSpeech";

const places = [1, 2, 3];

/** The numbered columns of a Japanese word as lists, without those that are empty. */
export function japaneseDetails(word: WordRow): JapaneseDetails {
  return {
    pos_1: Object.keys(partOfSpeechJp(word, 1)),
    pos_2: Object.keys(partOfSpeechJp(word, 2)),
    sentences: places
      .filter((n) => textOf(word, `j_sentence_${n}`))
      .map((n) => ({
        j_sentence: textOrNull(word, `j_sentence_${n}`),
        j_sentence_spelling: textOrNull(word, `j_sentence_spelling_${n}`),
        c_sentence: textOrNull(word, `c_sentence_${n}`),
        j_sentence_url: textOrNull(word, `j_sentence_url_${n}`),
      })),
    learning_focuses: places
      .filter((n) => textOf(word, `j_learning_focus_${n}`))
      .map((n) => learningFocus(word, n)),
    // Labels stand in the order in which the books print them.
    antonyms: relations(word, "antonyms", [1, 2, 5, 3, 4, 6]),
    synonyms: relations(word, "synonyms", [1, 2, 3, 4]),
    near_synonyms: relations(word, "near_synonyms", [1, 2, 3, 4]),
    derivative: relations(word, "derivative", [1, 2, 3, 4]),
    confusings: ["", "_2", "_3", "_4", "_5"]
      .map((end) => ({ japanese: textOf(word, `confusing${end}`) }))
      .filter(({ japanese }) => japanese),
    supplements: places
      .map((n) => ({ title: `補充${n}`, supplement: textOf(word, `supplement_${n}`) }))
      .filter(({ supplement }) => supplement),
  };
}

function learningFocus(word: WordRow, n: number): LearningFocus {
  const expression = textOf(word, `j_learning_focus_${n}`);
  if (n > 1) {
    return {
      j_learning_focus: expression,
      c_learning_focus_1: textOrNull(word, `c_learning_focus_${n}`),
      c_learning_focus_2: null,
      learning_focus_1_pos: [1, 2, 4, 3, 5].map((k) =>
        textOrNull(word, `learning_focus_${n}_pos_${k}`),
      ),
      learning_focus_2_pos: null,
    };
  }
  const labels = (meaning: number) =>
    [1, 2, 5, 3, 4].map((k) => textOrNull(word, `learning_focus_1_pos_${k}_${meaning}`));
  return {
    j_learning_focus: expression,
    c_learning_focus_1: textOrNull(word, "c_learning_focus_1_1"),
    c_learning_focus_2: textOrNull(word, "c_learning_focus_1_2"),
    learning_focus_1_pos: labels(1),
    learning_focus_2_pos: labels(2),
  };
}

function relations(word: WordRow, name: string, labels: number[]): JapaneseRelation[] {
  return ["", "_2"]
    .map((end) => ({
      japanese: textOf(word, `j_${name}${end}`),
      chinese: textOrNull(word, `c_${name}${end}`),
      pos: labels.map((k) => textOf(word, `${name}_pos_${k}${end}`)).filter(Boolean),
    }))
    .filter(({ japanese }) => japanese);
}

const textOrNull = (word: WordRow, column: string) => textOf(word, column) || null;
