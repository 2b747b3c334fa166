import { createHash } from "node:crypto";
import { mkdirSync, rmSync } from "node:fs";
import { dirname } from "node:path";
import { Database } from "node-sqlite3-wasm";

type Value = string | number | Uint8Array | null;

/** What the service remembers, in one SQLite file. */
export class Store {
  private readonly database: Database;

  /** Tables and samples come from the API families. */
  constructor(
    file: string,
    private readonly tables: string,
    private readonly addSamples: (store: Store) => void,
  ) {
    mkdirSync(dirname(file), { recursive: true });
    // A service that was killed while writing leaves its lock behind. Nobody else can hold it: only
    // the service that has the port gets here.
    rmSync(`${file}.lock`, { recursive: true, force: true });
    this.database = new Database(file);
    if (this.versionOfTables() !== this.storedVersion()) this.reset();
  }

  rows<Row>(sql: string, values: Value[] = []): Row[] {
    return this.database.all(sql, values) as Row[];
  }

  row<Row>(sql: string, values: Value[] = []): Row | null {
    return this.database.get(sql, values) as Row | null;
  }

  /** Answers how many rows changed. */
  run(sql: string, values: Value[] = []): number {
    return this.database.run(sql, values).changes;
  }

  /** All of the work, or nothing. */
  transaction<Result>(work: () => Result): Result {
    this.database.exec("BEGIN IMMEDIATE");
    try {
      const result = work();
      this.database.exec("COMMIT");
      return result;
    } catch (error) {
      if (this.database.inTransaction) this.database.exec("ROLLBACK");
      throw error;
    }
  }

  /** Goes back to the sample data. Data in tables of an older shape is given up as well. */
  reset() {
    this.database.exec("PRAGMA foreign_keys = OFF");
    this.transaction(() => {
      const old = this.rows<{ name: string }>(
        "SELECT name FROM sqlite_master WHERE type = 'table' AND name NOT LIKE 'sqlite_%'",
      );
      for (const { name } of old) this.database.exec(`DROP TABLE "${name}"`);
      this.database.exec(this.tables);
      this.addSamples(this);
      this.database.exec(`PRAGMA user_version = ${this.versionOfTables()}`);
    });
    this.database.exec("PRAGMA foreign_keys = ON");
  }

  close() {
    this.database.close();
  }

  private versionOfTables(): number {
    return createHash("sha256").update(this.tables).digest().readInt32BE();
  }

  private storedVersion(): number | undefined {
    return this.row<{ user_version: number }>("PRAGMA user_version")?.user_version;
  }
}
