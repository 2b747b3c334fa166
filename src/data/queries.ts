import type { Database, Row, SqlHandle, SqlValue } from "@/platform/database";
import { current } from "./current";

/**
 * The learner's own database, which models use when they are given no other. It is the one that is
 * open when a query is asked for, even if another learner has signed in by the time the query runs.
 */
export const userdb = () => opened(current.userdb);
/** The content, and with it the learner's tables as `userdb.…`. */
export const appdb = () => opened(current.appdb);

function opened(db: Database | null): Database {
  if (!db) throw new Error("db is null");
  return db;
}

/** Fails when the query does. */
export async function rowsOf<Record extends object = Row>(
  db: SqlHandle,
  sql: string,
  params?: readonly SqlValue[],
): Promise<Record[]> {
  const { rows } = await db.executeSql(sql, params);
  return rows.raw() as Record[];
}

/** Adds any number of rows with one statement: one for each would hold up all databases for seconds. */
export async function insertRows<Column extends string>(
  db: SqlHandle,
  table: string,
  columns: readonly Column[],
  rows: readonly { [column in Column]?: unknown }[],
): Promise<void> {
  await db.executeSql(
    `INSERT INTO ${table} (${columns.join()})
     SELECT ${columns.map((column) => `value ->> '${column}'`).join()} FROM json_each(?)`,
    [JSON.stringify(rows)],
  );
}
