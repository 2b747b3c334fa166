import { sentenceTables } from "../sentenceCards/MySentenceCard";
import { itemTable } from "../shelf/tables";
import type { OwnItem } from "../shelf/tables";

/** A sentence of a self-made card. */
export type MySentenceRow = OwnItem & {
  card_id: number;
  sentence: string;
  translation: string;
  createdAt: string;
};

const table = itemTable<MySentenceRow>(sentenceTables, ["sentence", "translation"]);

export const MySentence = { all: table.all, setViewed: table.setViewed };

/** Reads and writes the sentences of one card. */
export const MySentenceCardService = {
  GetCardSentences: table.all,
  NewSentence: table.add,
  UpdateSentence: table.update,
  DeleteSentence: table.delete,
};
