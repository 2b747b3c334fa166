import { bookTable, itemTable } from "./tables";
import type { OwnBook, OwnItem } from "./tables";

/** `language` is the study language's Chinese name. */
type NewWordBook = { title: string; language: string };

/** A self-made word book. */
export type MyWordBookRow = OwnBook & NewWordBook;

/** A word of a self-made book. */
export type MyWordRow = OwnItem & {
  book_id: number;
  /** The word, whatever its language. */
  enTitle: string;
  chTitle: string;
  type: string;
  example: string | null;
  phrase: string | null;
  synonyms: string | null;
  antonym: string | null;
  derivatives: string | null;
  memo: string | null;
  /** Of Japanese words: "0" to "4". */
  accent: string | null;
};

const tables = { books: "my_words_books", items: "my_words", owner: "book_id" };

export const MyWordBook = bookTable<MyWordBookRow, NewWordBook>(tables, [
  "title",
  "language",
]);

export const MyWord = itemTable<MyWordRow>(tables, [
  "enTitle",
  "chTitle",
  "type",
  "example",
  "phrase",
  "synonyms",
  "antonym",
  "derivatives",
  "memo",
  "accent",
]);
