import type { SqlHandle, SqlValue } from "@/platform/database";
import { Book } from "../Book";
import { localDay } from "../clock";
import { rowsOf, userdb } from "../queries";
import { bookTables } from "./bookTables";
import type { DecoratedWord } from "./DecoratedWord";
import { decorateWords } from "./decorateWords";
import { afterAnswer, type Exercise, type Memory } from "./forgettingCurve";
import type { WordRow } from "./partOfSpeech";
import { recordColumns } from "./recordColumns";
import { Word } from "./Word";
import { WordLevel } from "./WordLevel";

/** What a screen tells of a word: that it was seen, liked or not, noted down, or answered. */
export type WordRecordPatch =
  { isView: true } | { isLike: boolean } | { notes: string } | WordAnswer;

export type WordAnswer = {
  /** The exercise; the true/false card is "word". */
  answered: Exercise;
  isCorrect: boolean;
  /** The text asked about. */
  word: string;
};

type Columns = Record<string, SqlValue>;

/** What the learner has done with each word. */
export class WordRecord {
  /** A book's liked words: none while it isn't installed. Null for an unknown book. */
  static async bookFavoriteWords(
    bookCode: string,
    db: SqlHandle = userdb(),
  ): Promise<DecoratedWord[] | null> {
    const book = await Book.book(bookCode);
    if (!book) return null;
    if (!(await Word.isWordBookDownloaded(bookCode, db))) return [];
    const words = await rowsOf<WordRow>(
      db,
      `SELECT words.*, ${recordColumns} FROM words_record AS record
       JOIN ${bookTables(bookCode).words} AS words ON words.word_code = record.word_code
       WHERE record.book_code = ? AND record.isLike = 1
       ORDER BY words.word_position, words.rowid`,
      [bookCode],
    );
    return decorateWords(book.language_code, words);
  }

  /** Adds to the record as it is stored now, which may be newer than what the screen has loaded. */
  static async addOrReplace(
    bookCode: string,
    wordCode: string,
    patch: WordRecordPatch,
    levelCode?: string,
    db: SqlHandle = userdb(),
  ): Promise<void> {
    const key = [bookCode, wordCode];
    await db.transaction(async (handle) => {
      const [stored] = await rowsOf<Columns>(
        handle,
        "SELECT * FROM words_record WHERE book_code = ? AND word_code = ?",
        key,
      );
      const columns = changes(patch, stored);
      if (stored) await handle.executeSql(...update(columns, key));
      else await handle.executeSql(...insert(columns, key));
      if (levelCode) await WordLevel.recount(bookCode, levelCode, handle);
    });
  }
}

function changes(patch: WordRecordPatch, stored: Columns | undefined): Columns {
  if ("answered" in patch) return answerColumns(patch, stored);
  const columns = Object.entries(patch).map(([column, value]) => [
    column,
    typeof value === "boolean" ? Number(value) : value,
  ]);
  return { learned_days: stored?.learned_days ?? 1, ...Object.fromEntries(columns) };
}

function answerColumns(answer: WordAnswer, stored: Columns = {}): Columns {
  const { answered, isCorrect, word } = answer;
  const today = localDay();
  // Both kinds of reading question share their counts.
  const skill = answered.endsWith("reading") ? "reading" : answered;
  const count = `${skill}_${isCorrect ? "correct" : "wrong"}_count`;
  return {
    word: word.trim(),
    [count]: Number(stored[count] ?? 0) + 1,
    [`${skill}_start_at`]: stored[`${skill}_start_at`] ?? today,
    [`${answered}_update_at`]: today,
    ...(skill !== "word" && {
      [`${skill}_score`]: Number(stored[`${skill}_score`] ?? 0) + (isCorrect ? 1 : 0),
    }),
    ...(afterAnswer(stored as Memory, answered, isCorrect, today) as Columns),
    last_learned_ebbinghaus_update_at: today,
  };
}

type Statement = [sql: string, params: SqlValue[]];

function insert(columns: Columns, key: string[]): Statement {
  const names = [
    "book_code",
    "word_code",
    "language_name",
    "zh_name",
    ...Object.keys(columns),
  ];
  return [
    `INSERT INTO words_record (${names.join(", ")}) VALUES (${names.map(() => "?").join(", ")})`,
    [...key, "", "", ...Object.values(columns)],
  ];
}

function update(columns: Columns, key: string[]): Statement {
  const settings = Object.keys(columns).map((name) => `${name} = ?`);
  return [
    `UPDATE words_record SET ${settings.join(", ")} WHERE book_code = ? AND word_code = ?`,
    [...Object.values(columns), ...key],
  ];
}
