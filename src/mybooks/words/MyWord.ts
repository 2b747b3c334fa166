import { itemTable } from "../shelf/tables";
import type { OwnItem } from "../shelf/tables";
import { wordTables } from "../wordBooks/MyWordBook";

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

const table = itemTable<MyWordRow>(wordTables, [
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

export const MyWord = { all: table.all, setViewed: table.setViewed };

/** Reads and writes the words of one book. */
export const MyWorkBookService = {
  GetBookWords: table.all,
  NewWord: table.add,
  UpdateWord: table.update,
  DeleteWord: table.delete,
};
