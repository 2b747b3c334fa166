import { createHash } from "node:crypto";
import type { Word } from "./languages";
import type { Row } from "./script";
import { spokenTexts } from "./spokenTexts";
import type { WordBook } from "./wordBooks";

/** A book's words as rows of its word table; also what the daily word is taken from. */
export function wordRows({ source, language }: WordBook, origin: string): Row[] {
  const rows = source.levels.flatMap((level, levelIndex) =>
    level.words.map((word, wordIndex) => ({
      level_code: String(levelIndex + 1),
      level_name: level.name,
      level_is_free: 1,
      word_code: wordCode(source.code, word),
      word_position: wordIndex + 1,
      ...columnsOf(word),
      ...Object.fromEntries(
        spokenTexts(word, language).map(({ column, file }) => [
          column,
          `${origin}/storage/sounds/${file}`,
        ]),
      ),
    })),
  );

  const codes = new Set(rows.map((row) => row.word_code));
  if (codes.size < rows.length) throw new Error(`${source.code} has a word twice`);
  return rows;
}

/** Learners' progress hangs on this code, so it must outlast a new order of the words. */
function wordCode(bookCode: string, { word }: Word): string {
  const name = createHash("sha256").update(String(word)).digest("hex");
  return `${bookCode}-${name.slice(0, 8)}`;
}

/** Readings are for the voice alone. Without a short meaning, lists show the full one. */
function columnsOf(word: Word): Row {
  const columns = Object.entries(word).filter(([column]) => !column.includes("reading"));
  const short = word.chinese_word && { view_chinese_word: word.chinese_word };
  return { ...short, ...Object.fromEntries(columns) };
}
