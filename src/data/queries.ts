import type { Row, SqlHandle, SqlValue } from "@/platform/database";
import { log } from "@/platform/log";
import { sqliteTool } from "./sqliteTool";

/** Fails when the query does. */
export async function rowsOf<Record extends object = Row>(
  db: SqlHandle | null,
  sql: string,
  params: readonly SqlValue[] = [],
): Promise<Record[]> {
  const { rs, err } = await sqliteTool.exec(db, sql, params);
  if (err) throw err;
  return rs.rows.raw() as Record[];
}

/** Models never fail: they give this answer instead, and the console tells why. */
export async function orElse<Result, Fallback>(
  fallback: Fallback,
  place: string,
  work: () => Promise<Result>,
): Promise<Result | Fallback> {
  try {
    return await work();
  } catch (error) {
    log.warn(place, error);
    return fallback;
  }
}
