import type { SqlHandle, SqlValue } from "@/platform/database";
import { rowsOf, userdb } from "../queries";
import { removeRecordings } from "../recordings";

/** What learners make for themselves: books of words, cards of sentences. */
export type OwnBook = {
  id: number;
  title: string;
  /** The local day. */
  createDate: string;
  /** How many items it holds, and how many it can hold. */
  used: number;
  capacity: number;
};

/** A word or a sentence. */
export type OwnItem = {
  id: string;
  beViewed: number;
  /** The recording's address. */
  voice: string | null;
  /** The optional fields that are switched on; null while the learner has chosen none. */
  enableField: string[] | null;
};

/** `owner` is the column by which an item names its book. */
type Tables = { books: string; items: string; owner: string };

const capacity = 20;

export type BookTable<Book, NewBook> = {
  /** In the order in which they were made. */
  all: (db?: SqlHandle) => Promise<Book[]>;
  add: (book: NewBook, db?: SqlHandle) => Promise<void>;
  /** With all that it holds, recordings too. */
  delete: (id: number, db?: SqlHandle) => Promise<void>;
};

export function bookTable<
  Book extends OwnBook,
  NewBook extends Record<string, SqlValue> = { title: string },
>(
  { books, items, owner }: Tables,
  columns: readonly (keyof NewBook & string)[],
): BookTable<Book, NewBook> {
  return {
    all: (db = userdb()) =>
      rowsOf<Book>(
        db,
        `SELECT id, ${columns.join()}, DATE(createDate, 'localtime') AS createDate,
           ifnull(used, 0) AS used, ${capacity} AS capacity
         FROM ${books} LEFT JOIN
           (SELECT ${owner} AS owner, COUNT(*) AS used FROM ${items} GROUP BY ${owner})
           ON owner = id
         ORDER BY id`,
      ),

    async add(book, db = userdb()) {
      await db.executeSql(
        `INSERT INTO ${books} (${columns.join()}) VALUES (${places(columns)})`,
        columns.map((column) => book[column]),
      );
    },

    async delete(id, db = userdb()) {
      const recorded = await db.transaction(async (handle) => {
        const rows = await rowsOf<Pick<OwnItem, "voice">>(
          handle,
          `SELECT voice FROM ${items} WHERE ${owner} = ?`,
          [id],
        );
        await handle.executeSql(`DELETE FROM ${items} WHERE ${owner} = ?`, [id]);
        await handle.executeSql(`DELETE FROM ${books} WHERE id = ?`, [id]);
        return rows;
      });
      await removeRecordings(recorded.map(({ voice }) => voice));
    },
  };
}

export type ItemTable<Item> = {
  /** In the order in which they were added. */
  all: (bookID: number, db?: SqlHandle) => Promise<Item[]>;
  /** Gives the item back as it is stored. */
  add: (bookID: number, item: Partial<Item>, db?: SqlHandle) => Promise<Item>;
  /** Writes all that a form can change. */
  update: (bookID: number, item: Item, db?: SqlHandle) => Promise<void>;
  delete: (bookID: number, id: string, db?: SqlHandle) => Promise<void>;
  setViewed: (bookID: number, id: string, db?: SqlHandle) => Promise<void>;
};

/** `texts` are the columns of this kind of item. */
export function itemTable<Item extends OwnItem>(
  { items, owner }: Tables,
  texts: readonly (keyof Item & string)[],
): ItemTable<Item> {
  const columns = [...texts, "voice", "enableField"] as const;
  const valuesOf = (item: Partial<Item>) => [
    ...texts.map((column) => (item[column] as SqlValue | undefined) ?? null),
    item.voice ?? null,
    item.enableField ? JSON.stringify(item.enableField) : null,
  ];
  const read = async (db: SqlHandle, condition: string, value: SqlValue) =>
    (await rowsOf(db, `SELECT * FROM ${items} WHERE ${condition}`, [value])).map(
      (row) =>
        ({
          ...row,
          id: String(row.id),
          enableField: decodeFields(row.enableField),
        }) as unknown as Item,
    );

  return {
    all: (bookID, db = userdb()) => read(db, `${owner} = ? ORDER BY id`, bookID),

    // One transaction, so that a new row that can't be read back isn't kept: the learner tries
    // again, and would have the item twice.
    add: (bookID, item, db = userdb()) =>
      db.transaction(async (handle) => {
        const { insertId } = await handle.executeSql(
          `INSERT INTO ${items} (${owner}, ${columns.join()}) VALUES (?, ${places(columns)})`,
          [bookID, ...valuesOf(item)],
        );
        const [stored] = await read(handle, "id = ?", insertId ?? null);
        if (!stored) throw new Error("the new row is missing");
        return stored;
      }),

    async update(bookID, item, db = userdb()) {
      await db.executeSql(
        `UPDATE ${items} SET ${columns.map((column) => `${column} = ?`).join()}
         WHERE ${owner} = ? AND id = ?`,
        [...valuesOf(item), bookID, Number(item.id)],
      );
    },

    async delete(bookID, id, db = userdb()) {
      await db.executeSql(`DELETE FROM ${items} WHERE ${owner} = ? AND id = ?`, [
        bookID,
        Number(id),
      ]);
    },

    async setViewed(bookID, id, db = userdb()) {
      await db.executeSql(
        `UPDATE ${items} SET beViewed = 1 WHERE ${owner} = ? AND id = ?`,
        [bookID, Number(id)],
      );
    },
  };
}

const places = (columns: readonly string[]) => columns.map(() => "?").join();

function decodeFields(stored: SqlValue): string[] | null {
  if (stored === null) return null;
  try {
    const fields: unknown = JSON.parse(String(stored));
    return Array.isArray(fields) ? fields.map(String) : [];
  } catch {
    return [];
  }
}
