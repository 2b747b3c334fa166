import { bookTable, itemTable } from "./tables";
import type { OwnBook, OwnItem } from "./tables";

/** A self-made card of sentences. */
export type MySentenceCardRow = OwnBook;

/** A sentence of a self-made card. */
export type MySentenceRow = OwnItem & {
  card_id: number;
  sentence: string;
  translation: string;
  createdAt: string;
};

const tables = { books: "my_sentence_cards", items: "my_sentences", owner: "card_id" };

export const MySentenceCard = bookTable<MySentenceCardRow>(tables, ["title"]);

export const MySentence = itemTable<MySentenceRow>(tables, ["sentence", "translation"]);
