import { readFileSync } from "node:fs";
import { join } from "node:path";
import { Database } from "node-sqlite3-wasm";

export type Row = { [column: string]: string | number | null | undefined };
export type Content = { [table: string]: readonly Row[] };

/** Writes a new content database; its tables are those of `schema.sql`. */
export function writeDatabase(file: string, content: Content) {
  const database = new Database(file);
  try {
    database.exec(readFileSync(join(__dirname, "schema.sql"), "utf8"));
    database.exec("BEGIN");
    for (const [table, rows] of Object.entries(content)) {
      for (const row of rows) insert(database, table, row);
    }
    database.exec("COMMIT");
    database.exec("VACUUM");
  } finally {
    database.close();
  }
}

function insert(database: Database, table: string, row: Row) {
  const columns = Object.keys(row).filter((column) => row[column] !== undefined);
  const places = columns.map(() => "?").join(", ");
  database.run(
    `INSERT INTO ${table} (${columns.join(", ")}) VALUES (${places})`,
    columns.map((column) => row[column] ?? null),
  );
}
