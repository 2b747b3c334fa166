import fs from "node:fs";
import path from "node:path";
import { Database } from "node-sqlite3-wasm";
import { databaseFolder } from "./sqliteNode";

export { databaseFolder };

/** What the publisher's tables may hold besides the columns that the app reads. */
const more = "id code name title type active area language tags position created_at";

/** The path of a content database with the tables of the real one, and no rows. */
export function aContentDatabase(): string {
  const file = path.join(databaseFolder, "content-source.db");
  if (!fs.existsSync(file)) {
    const database = new Database(file);
    database.exec(fs.readFileSync("service/content/database/schema.sql", "utf8"));
    for (const { name: table } of database.all(
      "SELECT name FROM sqlite_schema WHERE type = 'table'",
    )) {
      const own = database.all(`PRAGMA table_info(${table})`).map(({ name }) => name);
      for (const column of more.split(" ")) {
        if (!own.includes(column)) database.exec(`ALTER TABLE ${table} ADD ${column}`);
      }
    }
    database.close();
  }
  return file;
}
