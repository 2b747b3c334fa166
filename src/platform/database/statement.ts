import type { SQLiteDatabase } from "expo-sqlite";

export type SqlValue = string | number | null;
export type Row = Record<string, SqlValue>;

export type ResultSet = {
  rows: { length: number; item: (index: number) => Row; raw: () => Row[] };
  /** The row id of the row just inserted. */
  insertId: number | undefined;
  rowsAffected: number;
};

const reads = /^\s*(?:SELECT|PRAGMA|WITH|EXPLAIN|VALUES)\b|\bRETURNING\b/i;

export async function execute(
  connection: SQLiteDatabase,
  sql: string,
  params: readonly SqlValue[] = [],
): Promise<ResultSet> {
  if (reads.test(sql)) {
    return resultOf(await connection.getAllAsync<Row>(sql, [...params]));
  }
  const done = await connection.runAsync(sql, [...params]);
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
