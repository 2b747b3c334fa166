import type { SQLiteDatabase } from "expo-sqlite";
import { createQueue } from "../queue";
import { nextPlace, waitingFrom } from "./queue";
import { execute } from "./statement";
import type { ResultSet, SqlValue } from "./statement";

/** A database, or an open transaction on it. */
export interface SqlHandle {
  executeSql(sql: string, params?: readonly SqlValue[]): Promise<ResultSet>;
  /**
   * All of the work, or nothing. Its statements go through the handle that it is given. On an open
   * transaction this is a part of it, so that one model can call another.
   */
  transaction<Result>(work: (handle: SqlHandle) => Promise<Result>): Promise<Result>;
}

/** Milliseconds that a transaction may hold up all databases without a statement of its own. */
const patience = 5000;

/** To be run as a job of the queue. */
export async function runTransaction<Result>(
  connection: SQLiteDatabase,
  work: (handle: SqlHandle) => Promise<Result>,
): Promise<Result> {
  await connection.execAsync("BEGIN IMMEDIATE");
  const watch = watchProgress();
  const run: SqlHandle["executeSql"] = (sql, params) =>
    watch.during(() => execute(connection, sql, params));
  try {
    const result = await Promise.race([work(handleFor(run)), watch.standstill]);
    watch.end();
    await connection.execAsync("COMMIT");
    return result;
  } catch (error) {
    watch.end();
    await connection.execAsync("ROLLBACK").catch(() => {});
    throw error;
  }
}

function handleFor(run: SqlHandle["executeSql"]): SqlHandle {
  // Parts that run at the same time would end each other's savepoints.
  const inTurn = createQueue();

  return {
    executeSql: run,
    transaction: (work) =>
      inTurn(async () => {
        await run("SAVEPOINT part");
        try {
          const result = await work(handleFor(run));
          await run("RELEASE part");
          return result;
        } catch (error) {
          await run("ROLLBACK TO part");
          await run("RELEASE part");
          throw error;
        }
      }),
  };
}

/**
 * Notices a transaction that waits for a job queued behind it. A statement that was sent to a
 * database, and not to the transaction's handle, is such a job.
 */
function watchProgress() {
  let running = 0;
  let isOver = false;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let giveUp: (error: Error) => void;
  const standstill = new Promise<never>((_, reject) => (giveUp = reject));

  const pause = () => {
    const place = nextPlace();
    timer = setTimeout(() => {
      const statement = waitingFrom(place) ?? "nothing in the queue";
      giveUp(new Error(`a transaction stood still, waiting for: ${statement}`));
    }, patience);
  };
  pause();

  return {
    standstill,
    async during<Result>(statement: () => Promise<Result>): Promise<Result> {
      if (isOver) throw new Error("the transaction has ended");
      clearTimeout(timer);
      running++;
      try {
        return await statement();
      } finally {
        running--;
        if (running === 0 && !isOver) pause();
      }
    },
    end() {
      isOver = true;
      clearTimeout(timer);
    },
  };
}
