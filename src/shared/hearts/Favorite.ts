import type { ContentBook } from "@/data/Book";
import { orElse, rowsOf } from "@/data/queries";
import ShareDataService from "@/data/ShareDataService";
import type { SqlValue } from "@/platform/database";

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

/** The books that the learner marked. Failed reads answer null, failed writes are logged. */
export class Favorite {
  static all() {
    return orElse(null, "Favorite.all", () =>
      rowsOf<FavoriteRow>(ShareDataService.userdb, "SELECT * FROM books_favorite"),
    );
  }

  /** Newest first. */
  static allBooks() {
    return orElse(null, "Favorite.allBooks", () =>
      rowsOf<FavoriteBook>(
        ShareDataService.appdb,
        `SELECT books.*, favorite.id AS favorite_id, favorite.type,
           (SELECT GROUP_CONCAT(tag_name) FROM book_to_tag WHERE book_code = books.code) AS tags
         FROM userdb.books_favorite AS favorite JOIN books ON books.code = favorite.book_code
         ORDER BY favorite.id DESC`,
      ),
    );
  }

  /** Marks a book for whatever it has: sound, video or both. */
  static async addAllType(bookCode: string) {
    const add = (type: "voice" | "video") =>
      write(
        ShareDataService.appdb,
        `INSERT INTO userdb.books_favorite (book_code, is_like, type)
         SELECT code, 1, '${type}' FROM books WHERE code = ? AND ${type} = 1
           AND NOT EXISTS (SELECT 1 FROM userdb.books_favorite
                           WHERE book_code = code AND type = '${type}')`,
        [bookCode],
      );
    await add("voice");
    await add("video");
  }

  /** A book that is marked already gets no second row. */
  static addType(bookCode: string, type: FavoriteType) {
    return write(
      ShareDataService.userdb,
      `INSERT INTO books_favorite (book_code, is_like, type) SELECT ?1, 1, ?2
       WHERE NOT EXISTS (SELECT 1 FROM books_favorite WHERE book_code = ?1 AND type = ?2)`,
      [bookCode, type],
    );
  }

  static deleteAllType(bookCode: string) {
    return write(
      ShareDataService.userdb,
      "DELETE FROM books_favorite WHERE book_code = ?",
      [bookCode],
    );
  }

  static deleteType(bookCode: string, type: FavoriteType) {
    return write(
      ShareDataService.userdb,
      "DELETE FROM books_favorite WHERE book_code = ? AND type = ?",
      [bookCode, type],
    );
  }
}

const write = (db: typeof ShareDataService.userdb, sql: string, params: SqlValue[]) =>
  orElse(null, "Favorite", () => rowsOf(db, sql, params));
