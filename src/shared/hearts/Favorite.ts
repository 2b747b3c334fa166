import type { ContentBook } from "@/data/Book";
import { appdb, rowsOf, userdb } from "@/data/queries";
import type { SqlHandle } from "@/platform/database";

/** What of a book is marked. A book with sound and video can be marked for each. */
export const favoriteTypes = ["word", "voice", "video", "exam", "conversation"] as const;
export type FavoriteType = (typeof favoriteTypes)[number];

type FavoriteRow = { id: number; book_code: string; is_like: number; type: FavoriteType };

/** A marked book of the catalogue; its tag names are joined by ",". */
export type FavoriteBook = ContentBook & {
  favorite_id: number;
  type: FavoriteType;
  tags: string | null;
};

/** The books that the learner marked. */
export class Favorite {
  static async all() {
    return rowsOf<FavoriteRow>(userdb(), "SELECT * FROM books_favorite");
  }

  /** Newest first. */
  static async allBooks() {
    return rowsOf<FavoriteBook>(
      appdb(),
      `SELECT books.*, favorite.id AS favorite_id, favorite.type,
         (SELECT GROUP_CONCAT(tag_name) FROM book_to_tag WHERE book_code = books.code) AS tags
       FROM userdb.books_favorite AS favorite JOIN books ON books.code = favorite.book_code
       ORDER BY favorite.id DESC`,
    );
  }

  /** Marks a book for whatever it has: sound, video or both. */
  static async addAllType(bookCode: string, db: SqlHandle = appdb()) {
    await db.transaction(async (handle) => {
      for (const type of ["voice", "video"]) {
        await handle.executeSql(
          `INSERT INTO userdb.books_favorite (book_code, is_like, type)
           SELECT code, 1, '${type}' FROM books WHERE code = ? AND ${type} = 1
             AND NOT EXISTS (SELECT 1 FROM userdb.books_favorite
                             WHERE book_code = code AND type = '${type}')`,
          [bookCode],
        );
      }
    });
  }

  /** A book that is marked already gets no second row. */
  static async addType(bookCode: string, type: FavoriteType, db: SqlHandle = userdb()) {
    await db.executeSql(
      `INSERT INTO books_favorite (book_code, is_like, type) SELECT ?1, 1, ?2
       WHERE NOT EXISTS (SELECT 1 FROM books_favorite WHERE book_code = ?1 AND type = ?2)`,
      [bookCode, type],
    );
  }

  static async deleteAllType(bookCode: string, db: SqlHandle = userdb()) {
    await db.executeSql("DELETE FROM books_favorite WHERE book_code = ?", [bookCode]);
  }

  static async deleteType(
    bookCode: string,
    type: FavoriteType,
    db: SqlHandle = userdb(),
  ) {
    await db.executeSql("DELETE FROM books_favorite WHERE book_code = ? AND type = ?", [
      bookCode,
      type,
    ]);
  }
}
