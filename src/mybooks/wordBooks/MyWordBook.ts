import { bookTable } from "../shelf/tables";
import type { OwnBook } from "../shelf/tables";

/** `language` is the study language's Chinese name. */
type NewWordBook = { title: string; language: string };

/** A self-made word book. */
export type MyWordBookRow = OwnBook & NewWordBook;

export const wordTables = {
  books: "my_words_books",
  items: "my_words",
  owner: "book_id",
};

export const MyWordBook = bookTable<MyWordBookRow, NewWordBook>(wordTables, [
  "title",
  "language",
]);
