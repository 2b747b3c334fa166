import type { Database, Row, SqlHandle, SqlValue } from "@/platform/database";
import { log } from "@/platform/log";
import ShareDataService from "./ShareDataService";
import { sqliteTool } from "./sqliteTool";

/**
 * The learner's own database, as a model takes it when nothing else is given. What is asked for now
 * belongs to the learner of now, however late its turn comes.
 */
export const userdb = () => opened(ShareDataService.userdb);
/** The content, and with it the learner's tables as `userdb.…`. */
export const appdb = () => opened(ShareDataService.appdb);

function opened(db: Database | null): Database {
  if (!db) throw new Error("db is null");
  return db;
}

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
