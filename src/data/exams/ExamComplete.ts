import type { SqlHandle } from "@/platform/database";
import { rowsOf, userdb } from "../queries";

/** Which rounds were gone through to their last question on this phone. */
export class ExamComplete {
  /** The names of a book's completed rounds. */
  static async ofBook(bookCode: string, db: SqlHandle = userdb()): Promise<string[]> {
    const rows = await rowsOf<{ chapter: string }>(
      db,
      "SELECT chapter FROM exam_complete WHERE book_code = ? AND is_completed",
      [bookCode],
    );
    return rows.map(({ chapter }) => chapter);
  }

  static async add(
    bookCode: string,
    chapter: string,
    db: SqlHandle = userdb(),
  ): Promise<void> {
    await db.executeSql(
      `INSERT INTO exam_complete (book_code, chapter, is_completed)
       SELECT ?1, ?2, 1 WHERE NOT EXISTS (
         SELECT 1 FROM exam_complete WHERE book_code = ?1 AND chapter = ?2 AND is_completed)`,
      [bookCode, chapter],
    );
  }
}
