import { bookTable } from "../shelf/tables";
import type { OwnBook } from "../shelf/tables";

/** A self-made card of sentences. */
export type MySentenceCardRow = OwnBook;

export const sentenceTables = {
  books: "my_sentence_cards",
  items: "my_sentences",
  owner: "card_id",
};

export const MySentenceCard = bookTable<MySentenceCardRow>(sentenceTables, ["title"]);
