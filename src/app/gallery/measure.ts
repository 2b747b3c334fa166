import * as SQLite from "expo-sqlite";
import { sqliteTool } from "@/data/sqliteTool";

const rowCount = 5000;
const rowsPerStatement = 200;
const rows = [...Array(rowCount).keys()].map((n) => [
  n,
  `word ${n}`,
  `a meaning of ${n}`,
]);
const table = "CREATE TABLE words (id INTEGER PRIMARY KEY, word TEXT, meaning TEXT)";

function* statements(): Generator<[sql: string, params: (string | number)[]]> {
  for (let start = 0; start < rowCount; start += rowsPerStatement) {
    const part = rows.slice(start, start + rowsPerStatement);
    yield [`INSERT INTO words VALUES ${part.map(() => "(?,?,?)").join()}`, part.flat()];
  }
}

async function throughTheApp() {
  const db = await sqliteTool.openDB("measure-app.db", false);
  await sqliteTool.exec(db, table, [], true);
  const begin = performance.now();
  await db.transaction(async (handle) => {
    for (const [sql, params] of statements())
      await sqliteTool.exec(handle, sql, params, true);
  });
  const { rs } = await sqliteTool.exec(db, "SELECT * FROM words");
  const time = performance.now() - begin;
  await sqliteTool.deleteDB("measure-app.db");
  if (rs?.rows.length !== rowCount) throw new Error("rows are missing");
  return time;
}

async function onTheLibrary() {
  const name = "measure-library.db";
  const db = await SQLite.openDatabaseAsync(name, { useNewConnection: true });
  await db.execAsync(table);
  const begin = performance.now();
  await db.execAsync("BEGIN");
  for (const [sql, params] of statements()) await db.runAsync(sql, params);
  await db.execAsync("COMMIT");
  await db.getAllAsync("SELECT * FROM words");
  const time = performance.now() - begin;
  await db.closeAsync();
  await SQLite.deleteDatabaseAsync(name);
  return time;
}

const median = (times: number[]) =>
  times.sort((a, b) => a - b)[Math.floor(times.length / 2)];

/** 5,000 rows written and read through the app's own door, and directly: milliseconds of each. */
export async function measureRows() {
  const app: number[] = [];
  const library: number[] = [];
  for (let round = 0; round < 7; round++) {
    app.push(await throughTheApp());
    library.push(await onTheLibrary());
  }
  return { app: median(app), library: median(library) };
}
