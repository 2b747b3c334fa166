import { rowsOf, userdb } from "@/data/queries";
import type { SqlHandle } from "@/platform/database";

/** A sentence that the learner marked. */
export type ItemsFavoriteRow = {
  id: number;
  area: "conversation";
  type: "sentence";
  book_code: string;
  chapter_code: string;
  contents_code: string;
  is_like: number;
  content: string;
  translate: string;
};

export type NewItemsFavorite = Omit<ItemsFavoriteRow, "id" | "is_like" | "book_code"> & {
  bookCode: string;
};

/** The sentences that the learner marked. */
export class ItemsFavorite {
  static async all() {
    return rowsOf<ItemsFavoriteRow>(userdb(), "SELECT * FROM items_favorite");
  }

  /** Hearts know a sentence by its text: one that the book has marked already gets no second row. */
  static async addFavorite(item: NewItemsFavorite, db: SqlHandle = userdb()) {
    const { area, type, bookCode, chapter_code, contents_code, content, translate } =
      item;
    await db.executeSql(
      `INSERT INTO items_favorite
         (area, type, book_code, chapter_code, contents_code, is_like, content, translate)
       SELECT ?1, ?2, ?3, ?4, ?5, 1, ?6, ?7 WHERE NOT EXISTS
         (SELECT 1 FROM items_favorite WHERE area = ?1 AND book_code = ?3 AND content = ?6)`,
      [area, type, bookCode, chapter_code, contents_code, content, translate],
    );
  }

  static async deleteFavorite(
    bookCode: string,
    content: string,
    db: SqlHandle = userdb(),
  ) {
    await db.executeSql(
      "DELETE FROM items_favorite WHERE book_code = ? AND content = ?",
      [bookCode, content],
    );
  }
}
