import { wordBooks } from "../catalogue/books";
import { day } from "../day";
import { wordBooks as wordSources } from "../words/wordBooks";
import { wordRows } from "../words/wordRows";
import type { Row } from "./write";

/** The words of the day come from the English book. */
const bookCode = "WEN01";

/** Columns that a word of the day takes over from its word book as they are. */
const wordColumns = [
  "word",
  "phonetic_kk",
  "phonetic_uk",
  "noun",
  "pronoun",
  "verb",
  "adverb",
  "adj",
  "perp",
  "conj",
  "interjection",
  "c_ph",
  "aux",
  "article",
  "test_rate",
  "applicable_level",
  "tear_down",
  "synonyms",
  "antonyms",
  "derivatives",
  "learning_focus",
  "memory_method",
  ...numbered("e_sentence"),
  ...numbered("c_sentence"),
  ...numbered("e_sentence_url"),
  ...numbered("phrase"),
  ...numbered("phrase_e_sentence_url"),
  ...numbered("supplement"),
  "word_url_1",
  "word_url_2",
];

function numbered(column: string): string[] {
  return [1, 2, 3].map((number) => `${column}_${number}`);
}

/** One word a day, from a month ago to a year ahead; the book starts over when it is through. */
export function dailyWords(origin: string): Row[] {
  const firstDay = -30;
  const lastDay = 400;
  const title = wordBooks.find(({ code }) => code === bookCode)?.title;
  const words = wordSources
    .filter(({ source }) => source.code === bookCode)
    .flatMap((book): Row[] => wordRows(book, origin));
  return Array.from({ length: lastDay - firstDay + 1 }, (_, index) => {
    const date = day(firstDay + index, "/");
    return {
      date,
      location: "word",
      book_code: bookCode,
      slogan: title,
      ...dailyWord(words[wordIndex(date, words.length)]),
    };
  });
}

/** Counts from a fixed day, so that a day keeps its word when the content is built anew. */
function wordIndex(date: string, wordCount: number): number {
  const days = Date.parse(`${date.replaceAll("/", "-")}T00:00:00Z`) / 86_400_000;
  return days % wordCount;
}

function dailyWord(word: Row): Row {
  const row: Row = Object.fromEntries(
    wordColumns.map((column) => [column, word[column] ?? ""]),
  );
  for (const number of [1, 2, 3]) {
    const example = word[`phrase_e_sentence_${number}`];
    const translation = word[`phrase_c_sentence_${number}`];
    row[`phrase_e_sentence_${number}`] = [example, translation].filter(Boolean).join("|");
  }
  return row;
}
