import { rowsOf, userdb } from "@/data/queries";
import type { FoundBook } from "./findBooks";

export type SearchRecord = {
  id: number;
  book_code: string;
  book_name: string;
  img_path: string | null;
  book_type: FoundBook["type"];
};

/** The results that the learner has opened. */
export class SearchHistory {
  static async latest() {
    return rowsOf<SearchRecord>(
      userdb(),
      `SELECT id, book_code, book_name, img_path, book_type FROM search_history
       ORDER BY created_at DESC LIMIT 6`,
    );
  }

  /** An entry keeps the time of its first opening. */
  static async add({ code, type, slogan, img_path, area }: FoundBook) {
    await userdb().executeSql(
      `INSERT INTO search_history
         (book_code, book_type, book_name, img_path, book_area, created_at)
       SELECT ?1, ?2, ?3, ?4, ?5, ?6 WHERE NOT EXISTS
         (SELECT 1 FROM search_history WHERE book_code = ?1 AND book_type = ?2)`,
      [code, type, slogan, img_path, area, Date.now()],
    );
  }

  static async remove(id: number) {
    await userdb().executeSql("DELETE FROM search_history WHERE id = ?", [id]);
  }
}
