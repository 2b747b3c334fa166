import type { Database } from "@/platform/database";
import { sqliteTool } from "./sqliteTool";
import { createUserTables, patchDBData } from "./userTables";

let db: Database;
beforeEach(async () => {
  await sqliteTool.deleteDB("tables.db");
  db = await sqliteTool.openDB("tables.db", false);
});

const rows = async (sql: string) => (await db.executeSql(sql)).rows.raw();

test("a new file has all tables and their index, and opening it again changes nothing", async () => {
  await createUserTables(db);
  await patchDBData(db);
  const schema = "SELECT name, sql FROM sqlite_master WHERE name NOT LIKE 'sqlite_%'";
  const before = await rows(schema);
  expect(before).toHaveLength(20);

  await createUserTables(db);
  await patchDBData(db);
  expect(await rows(schema)).toEqual(before);
});

test("a file of an earlier version gains the later columns and keeps its rows", async () => {
  await db.executeSql(
    `CREATE TABLE exam_records (
      id INTEGER PRIMARY KEY, book_code TEXT, chapter TEXT, created_at TEXT,
      score INTEGER, total INTEGER)`,
  );
  await db.executeSql("INSERT INTO exam_records (book_code) VALUES ('E01')");
  await db.executeSql(
    "CREATE TABLE words_record (id INTEGER PRIMARY KEY, word_code TEXT)",
  );
  await db.executeSql("INSERT INTO words_record VALUES (1, 'w1')");

  await createUserTables(db);
  await patchDBData(db);

  expect(await rows("SELECT book_code, done, meta FROM exam_records")).toEqual([
    { book_code: "E01", done: 1, meta: null },
  ]);
  expect(await rows("SELECT word_code, learned_days FROM words_record")).toEqual([
    { word_code: "w1", learned_days: 0 },
  ]);
});
