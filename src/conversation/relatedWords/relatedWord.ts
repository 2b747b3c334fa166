import type { RelatedWordEntry } from "@/data/client/conversation";
import { languageCodes } from "@/data/languageCodes";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { decorateWords } from "@/data/words/decorateWords";

/** The fields in which an entry may hold the word's row. The first one that does is used. */
const fields = [
  ["english", languageCodes.LANGUAGE_CODE_ENGLISH],
  ["japan", languageCodes.LANGUAGE_CODE_JAPAN],
  ["korean", languageCodes.LANGUAGE_CODE_KOREA],
] as const;

/** All about a related word, as its pop-up tells it. Null in any other language. */
export function relatedWord(entry: RelatedWordEntry): DecoratedWord | null {
  for (const [field, code] of fields) {
    const row = entry[field];
    const word = row && decorateWords(code, [row])?.[0];
    if (word) return { ...word, relateWordPopup: true };
  }
  return null;
}
