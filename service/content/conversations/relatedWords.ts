import type { RelatedWordEntry } from "@/data/client/conversation";
import { settings } from "../../settings";
import { languages } from "../words/languages";
import { written } from "../words/markup";
import { wordBooks } from "../words/wordBooks";
import { wordRows } from "../words/wordRows";

/** The field of an answer that holds the word's row, by the language of the word's book. */
const fields = new Map([
  [languages.english.id, "english"],
  [languages.japanese.id, "japan"],
  [languages.korean.id, "korean"],
]);

/** The words of the sample books in these languages, by how they are written. */
const entries = new Map<string, RelatedWordEntry>();

for (const book of wordBooks) {
  const field = fields.get(book.language.id);
  if (!field) continue;
  for (const row of wordRows(book, settings.origin)) {
    const word = String(row.word);
    // Where two books have a word, the first one explains it.
    if (entries.has(written(word))) continue;
    const id = entries.size + 1;
    const record = { ...row, book_code: book.source.code };
    entries.set(written(word), { id, word, [field]: record });
  }
}

/** Finds a word by how it is written without readings: "食べる". */
export function relatedWord(word: string): RelatedWordEntry {
  const entry = entries.get(word);
  if (!entry) throw new Error(`No sample word book has the word "${word}"`);
  return entry;
}
