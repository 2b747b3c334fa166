/*
 * Repeats the given words in turn until all levels are full, then gives each copy the questions of
 * its model. At least one model is needed.
 */
import type { Row } from "./script";

const levels = 50;
const wordsPerLevel = 100;

/**
 * 5,000 words to measure with, made of copies of real ones: "borrow 17". Learners don't get to
 * see it.
 */
export function largeBook(code: string, models: { words: Row[]; tests: Row[] }) {
  const words = Array.from({ length: levels * wordsPerLevel }, (_, index) => {
    // With 300 models, index 350 takes model 50 as copy 2, in level 4 at position 51.
    const model = models.words[index % models.words.length];
    const copy = Math.floor(index / models.words.length) + 1;
    const level = Math.floor(index / wordsPerLevel) + 1;
    return {
      model,
      level_code: String(level),
      level_name: `第 ${level} 級`,
      word_code: `${code}-${index + 1}`,
      word_position: (index % wordsPerLevel) + 1,
      word: `${model.word} ${copy}`,
    };
  });

  return {
    words: words.map(({ model, ...own }): Row => ({ ...model, ...own })),
    tests: words.flatMap(({ model, level_code, word_code, word }) =>
      models.tests
        .filter((test) => test.word_code === model.word_code)
        .map((test): Row => ({ ...test, level_code, word_code, word })),
    ),
  };
}
