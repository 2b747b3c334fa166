import { deleteStored, importStored, openStored } from "@/platform/database";
import type { Database, ResultSet, SqlHandle, SqlValue } from "@/platform/database";
import { contentSource } from "./contentDatabase";

export type ExecResult = { rs: ResultSet; err: null } | { rs: null; err: Error };

/** Open databases by name: one handle each, closed before its file is replaced. */
const open = new Map<string, Database>();

/** Opens, closes and deletes databases by name. */
export class sqliteTool {
  /**
   * Opens a database, closing an earlier handle of that name. `fromSource`: the first time, a copy
   * of the downloaded or shipped content database is laid under the name.
   */
  static async openDB(name: string, fromSource = true): Promise<Database> {
    await sqliteTool.closeDB(name);
    if (fromSource) await importStored(name, await contentSource());
    const database = await openStored(name);
    open.set(name, database);
    return database;
  }

  static async closeDB(name: string): Promise<void> {
    const database = open.get(name);
    open.delete(name);
    await database?.close();
  }

  static async deleteDB(name: string): Promise<void> {
    await sqliteTool.closeDB(name);
    await deleteStored(name);
  }

  /** Runs one statement. Fails only when `throwOnError` asks for it; callers test `err`. */
  static async exec(
    db: SqlHandle | null,
    sql: string,
    params: readonly SqlValue[] = [],
    throwOnError = false,
  ): Promise<ExecResult> {
    try {
      if (!db) throw new Error("db is null");
      return { rs: await db.executeSql(sql, params), err: null };
    } catch (error) {
      if (throwOnError) throw error;
      return { rs: null, err: error instanceof Error ? error : new Error(String(error)) };
    }
  }
}
