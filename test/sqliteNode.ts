import fs from "node:fs";
import os from "node:os";
import path from "node:path";

import { Database } from "node-sqlite3-wasm";
import type { SQLiteValue } from "node-sqlite3-wasm";

/** Stands in for expo-sqlite in unit tests: real files, real locks. */
export const databaseFolder = fs.mkdtempSync(path.join(os.tmpdir(), "databases-"));
afterAll(() => fs.rmSync(databaseFolder, { recursive: true, force: true }));

const pathOf = (name: string) => path.join(databaseFolder, name);

export async function openDatabaseAsync(name: string) {
  const database = new Database(pathOf(name));
  return {
    databasePath: pathOf(name),
    execAsync: async (sql: string) => void database.exec(sql),
    runAsync: async (sql: string, params: SQLiteValue[] = []) => {
      const { changes, lastInsertRowid } = database.run(sql, params);
      return { changes, lastInsertRowId: Number(lastInsertRowid) };
    },
    getAllAsync: async (sql: string, params: SQLiteValue[] = []) =>
      database.all(sql, params),
    closeAsync: async () => database.close(),
  };
}

export async function deleteDatabaseAsync(name: string) {
  fs.rmSync(pathOf(name));
}

export async function importDatabaseFromAssetAsync(
  name: string,
  { assetId }: { assetId: string },
) {
  // The library fetches the asset first, whether it is needed or not.
  const content = fs.readFileSync(assetId);
  if (!fs.existsSync(pathOf(name))) fs.writeFileSync(pathOf(name), content);
}
