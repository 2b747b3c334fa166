import * as SQLite from "expo-sqlite";
import { queued } from "./queue";

export type SqlValue = string | number | null;
export type Row = Record<string, SqlValue>;

export type ResultSet = {
  rows: { length: number; item: (index: number) => Row; raw: () => Row[] };
  /** The row id of the row just inserted. */
  insertId: number | undefined;
  rowsAffected: number;
};

/** A database, or an open transaction on it. */
export interface SqlHandle {
  executeSql(sql: string, params?: readonly SqlValue[]): Promise<ResultSet>;
}

const reads = /^\s*(?:SELECT|PRAGMA|WITH|EXPLAIN|VALUES)\b|\bRETURNING\b/i;

async function execute(
  database: SQLite.SQLiteDatabase,
  sql: string,
  params: readonly SqlValue[] = [],
): Promise<ResultSet> {
  if (reads.test(sql)) return resultOf(await database.getAllAsync<Row>(sql, [...params]));
  const done = await database.runAsync(sql, [...params]);
  return resultOf([], done.lastInsertRowId, done.changes);
}

function resultOf(rows: Row[], insertId?: number, rowsAffected = 0): ResultSet {
  const set = {
    length: rows.length,
    item: (index: number) => rows[index],
    raw: () => rows,
  };
  return { rows: set, insertId, rowsAffected };
}

export class Database implements SqlHandle {
  private isOpen = true;

  constructor(
    readonly name: string,
    private readonly connection: SQLite.SQLiteDatabase,
  ) {}

  executeSql(sql: string, params?: readonly SqlValue[]) {
    return queued(() => execute(this.connection, sql, params));
  }

  /**
   * All of it, or nothing. Statements inside go through the handle that `work` is given; one sent
   * to a database instead would wait for the end of this transaction, and it for that statement.
   */
  transaction<T>(work: (handle: SqlHandle) => Promise<T>): Promise<T> {
    const handle: SqlHandle = {
      executeSql: (sql, params) => execute(this.connection, sql, params),
    };
    return queued(async () => {
      await this.connection.execAsync("BEGIN IMMEDIATE");
      try {
        const result = await work(handle);
        await this.connection.execAsync("COMMIT");
        return result;
      } catch (error) {
        await this.connection.execAsync("ROLLBACK").catch(() => {});
        throw error;
      }
    });
  }

  /** Makes the tables of another database reachable as `alias.table`. */
  attach(other: Database, alias: string): Promise<void> {
    return queued(async () => {
      await this.connection.runAsync(`ATTACH DATABASE ? AS "${alias}"`, [
        filePath(other.connection),
      ]);
    });
  }

  close(): Promise<void> {
    return queued(async () => {
      if (!this.isOpen) return;
      this.isOpen = false;
      await this.connection.closeAsync();
    });
  }
}

function filePath(connection: SQLite.SQLiteDatabase): string {
  return connection.databasePath.replace(/^file:\/\//, "");
}

/** Where a database comes from: an asset of the app, or the address of a file. */
export type DatabaseSource = number | string;

/**
 * The browser's file system takes long over each page, however small: bulk work is up to three
 * times as fast with large pages, and with room to keep them. Existing files keep their page size.
 */
const pageSettings = "PRAGMA page_size = 16384; PRAGMA cache_size = -16000;";

/** Opens the stored database of that name, an empty one when there is none. */
export function openStored(name: string): Promise<Database> {
  return queued(async () => {
    const connection = await SQLite.openDatabaseAsync(name, { useNewConnection: true });
    // A file that is no database fails at the caller's first statement instead.
    await connection.execAsync(pageSettings).catch(() => {});
    return new Database(name, connection);
  });
}

/** Lays a copy of the source under that name, unless there is a database already. */
export function importStored(name: string, source: DatabaseSource): Promise<void> {
  return queued(() =>
    SQLite.importDatabaseFromAssetAsync(name, { assetId: source as number }),
  );
}

/** Close the database first: in the browser an open one would be emptied. */
export function deleteStored(name: string): Promise<void> {
  return queued(async () => {
    await SQLite.deleteDatabaseAsync(name).catch(() => {
      // There was none.
    });
  });
}
