import fs from "node:fs";
import path from "node:path";
import { Database } from "node-sqlite3-wasm";
import { databaseFolder } from "./sqliteNode";

export { databaseFolder };

/** The path of a content database with the tables of the real one, and no rows. */
export function aContentDatabase(): string {
  const file = path.join(databaseFolder, "content-source.db");
  if (!fs.existsSync(file)) {
    const database = new Database(file);
    database.exec(fs.readFileSync("service/content/database/schema.sql", "utf8"));
    database.close();
  }
  return file;
}
