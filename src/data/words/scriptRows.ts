import { SqlReader } from "./SqlReader";

export type ScriptRow = {
  values: (string | null)[];
  /** What becomes of a row whose code is there already. */
  onRepeat: "REPLACE" | "IGNORE";
};

type Head = { places: number[]; onRepeat: ScriptRow["onRepeat"] };

/**
 * The rows that a downloaded script adds to `table` (its quoted name), with a value for each of `columns`. The
 * script itself never reaches a database. It may be written in any way that SQLite reads, but
 * besides BEGIN and COMMIT it may only hold INSERT and REPLACE with plain values into that one
 * table; whatever else it holds is an error.
 */
export function* scriptRows(
  script: string,
  table: string,
  columns: readonly string[],
): Generator<ScriptRow> {
  const sql = new SqlReader(script);
  let headText = "";
  let head: Head = { places: [], onRepeat: "REPLACE" };

  while (!sql.isAtEnd()) {
    if (!takeTransaction(sql)) {
      // Thousands of statements begin alike: their columns are read once.
      if (!headText || !sql.take(headText)) {
        const start = sql.position;
        head = readHead(sql, table, columns);
        headText = sql.textSince(start);
      }
      const { places, onRepeat } = head;
      do yield { values: readRow(sql, places, columns.length), onRepeat };
      while (sql.take(","));
    }
    if (!sql.isAtEnd()) sql.expect(";");
  }
}

/** The rows are written in transactions of our own: those of the script mean nothing. */
function takeTransaction(sql: SqlReader): boolean {
  const isBegin = sql.takeKeyword("BEGIN");
  if (isBegin)
    ["DEFERRED", "IMMEDIATE", "EXCLUSIVE"].some((kind) => sql.takeKeyword(kind));
  else if (!sql.takeKeyword("COMMIT") && !sql.takeKeyword("END")) return false;
  sql.takeKeyword("TRANSACTION");
  return true;
}

/** Reads a statement up to and with VALUES. Tells where in a row each value belongs. */
function readHead(sql: SqlReader, table: string, columns: readonly string[]): Head {
  const onRepeat = readVerb(sql);
  sql.expectKeyword("INTO");
  let name = sql.name();
  if (name === "main" && sql.take(".")) name = sql.name();
  if (`"${name}"` !== table.toLowerCase()) sql.fail();

  // Without a list of columns the values stand in the table's order.
  const places = sql.take("(") ? readPlaces(sql, columns) : [...columns.keys()];
  sql.expectKeyword("VALUES");
  return { places, onRepeat };
}

function readVerb(sql: SqlReader): Head["onRepeat"] {
  if (sql.takeKeyword("REPLACE")) return "REPLACE";
  sql.expectKeyword("INSERT");
  if (!sql.takeKeyword("OR")) return "REPLACE";
  if (sql.takeKeyword("IGNORE")) return "IGNORE";
  if (!["REPLACE", "ABORT", "FAIL", "ROLLBACK"].some((way) => sql.takeKeyword(way)))
    sql.fail();
  return "REPLACE";
}

function readPlaces(sql: SqlReader, columns: readonly string[]): number[] {
  const places: number[] = [];
  do {
    const place = columns.indexOf(sql.name());
    if (place < 0) sql.fail();
    places.push(place);
  } while (sql.take(","));
  sql.expect(")");
  return places;
}

function readRow(sql: SqlReader, places: number[], width: number): ScriptRow["values"] {
  const row: ScriptRow["values"] = Array(width).fill(null);
  places.forEach((place, index) => {
    sql.expect(index === 0 ? "(" : ",");
    row[place] = sql.value();
  });
  sql.expect(")");
  return row;
}
