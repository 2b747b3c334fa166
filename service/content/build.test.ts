import { existsSync, mkdtempSync, rmSync, statSync, truncateSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { Database } from "node-sqlite3-wasm";
import { buildContent } from "./build";

const origin = "http://127.0.0.1:1234";
const folder = mkdtempSync(join(tmpdir(), "content-"));
afterAll(() => rmSync(folder, { recursive: true }));

test("the content names only files that are served and books that exist", () => {
  expect(buildContent({ folder, origin })).toBe(true);
  expect(buildContent({ folder, origin })).toBe(false);

  for (const file of ["storage/db/App.zip", "record.json"]) {
    truncateSync(join(folder, file), 10);
    expect(buildContent({ folder, origin })).toBe(true);
    expect(statSync(join(folder, file)).size).toBeGreaterThan(10);
  }

  const database = new Database(join(folder, "shipped/App.db"));
  const rowsOf = (sql: string) => database.all(sql) as { [column: string]: unknown }[];
  const tables = rowsOf("SELECT name FROM sqlite_master WHERE type = 'table'");
  const rows = tables.flatMap(({ name }) => rowsOf(`SELECT * FROM ${name}`));
  database.close();

  const values = new Set(rows.flatMap((row) => Object.values(row)));
  const addresses = [...values].flatMap((value) => String(value).split("|"));
  const files = addresses.filter((address) => address.startsWith(`${origin}/`));
  expect(files).not.toEqual([]);
  const isMissing = (address: string) =>
    !existsSync(join(folder, address.slice(origin.length)));
  expect(files.filter(isMissing)).toEqual([]);

  const books = new Set(rows.map((row) => row.code));
  const named = rows.map((row) => row.book_code).filter(Boolean);
  expect(named.filter((code) => !books.has(code))).toEqual([]);
});
