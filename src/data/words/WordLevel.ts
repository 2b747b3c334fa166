import { localDay } from "../clock";
import { orElse, rowsOf } from "../queries";
import ShareDataService from "../ShareDataService";
import { sqliteTool } from "../sqliteTool";
import { bookTables } from "./bookTables";
import { recall, type Memory } from "./forgettingCurve";

/** A level of an installed word book. */
export type WordLevelRow = {
  id: number;
  book_code: string;
  level_code: string;
  level_name: string;
  word_count: number;
  /** Days as 2024-3-5, shown as they are. */
  start_at: string | null;
  last_learned_at: string | null;
  /** Words that are known whole. */
  word_learned: number | null;
  /** The other words that the learner has met. */
  word_need_review: number | null;
};

export class WordLevel {
  /** In the order of the book; none for a book that is not installed, null on failure. */
  static bookLevels(bookCode: string): Promise<WordLevelRow[] | null> {
    return orElse(null, "WordLevel.bookLevels", async () => {
      const levels = await levelsOf(bookCode);
      if (!levels.some((level) => level.word_learned)) return levels;
      // What was known whole may have faded since.
      await WordLevel.recount(bookCode);
      return levelsOf(bookCode);
    });
  }

  /** False for a level that was started before: it keeps its day. */
  static updateLevelsStartDate(bookCode: string, levelCode: string): Promise<boolean> {
    return orElse(false, "WordLevel.updateLevelsStartDate", async () => {
      const stamped = await stamp(
        "start_at",
        bookCode,
        levelCode,
        "AND start_at IS NULL",
      );
      return stamped > 0;
    });
  }

  static updateLevelLastLearnDate(bookCode: string, levelCode: string): Promise<boolean> {
    return orElse(false, "WordLevel.updateLevelLastLearnDate", async () => {
      await stamp("last_learned_at", bookCode, levelCode);
      return true;
    });
  }

  /** Counts anew what is learned, in one level or in all: a faded word is to be reviewed. */
  static async recount(bookCode: string, levelCode?: string): Promise<void> {
    await orElse(null, "WordLevel.recount", async () => {
      const { words } = bookTables(bookCode);
      const today = localDay();
      await ShareDataService.userdb?.transaction(async (handle) => {
        const met = await rowsOf<Memory & { level: string }>(
          handle,
          `SELECT record.*, word.level_code AS level FROM ${words} AS word
           JOIN words_record AS record
             ON record.book_code = ? AND record.word_code = word.word_code
           ${levelCode ? "WHERE word.level_code = ?" : ""}`,
          levelCode ? [bookCode, levelCode] : [bookCode],
        );
        for (const level of new Set(met.map((word) => word.level))) {
          const here = met.filter((word) => word.level === level);
          const learned = here.filter(
            (word) => recall(word, today).progress === 1,
          ).length;
          await handle.executeSql(
            `UPDATE word_levels SET word_learned = ?, word_need_review = ?
             WHERE book_code = ? AND level_code = ?`,
            [learned, here.length - learned, bookCode, level],
          );
        }
      });
    });
  }
}

const levelsOf = (bookCode: string) =>
  rowsOf<WordLevelRow>(
    ShareDataService.userdb,
    "SELECT * FROM word_levels WHERE book_code = ? ORDER BY id",
    [bookCode],
  );

/** Writes today into the level. Tells how many levels that were. */
async function stamp(
  column: string,
  bookCode: string,
  levelCode: string,
  condition = "",
) {
  const now = new Date();
  const today = [now.getFullYear(), now.getMonth() + 1, now.getDate()].join("-");
  const { rs, err } = await sqliteTool.exec(
    ShareDataService.userdb,
    `UPDATE word_levels SET ${column} = ? WHERE book_code = ? AND level_code = ? ${condition}`,
    [today, bookCode, levelCode],
  );
  if (err) throw err;
  return rs.rowsAffected;
}
