import { SqlReader } from "./SqlReader";

export type ScriptRow = (string | null)[];

/**
 * The rows that a downloaded script adds to `table` (its quoted name), with a value for each of `columns`. The
 * script itself never reaches a database. Besides BEGIN and COMMIT it may only hold INSERT and
 * REPLACE with plain values into that one table; whatever else it holds is an error.
 */
export function* scriptRows(
  script: string,
  table: string,
  columns: readonly string[],
): Generator<ScriptRow> {
  const sql = new SqlReader(script);
  let head = "";
  let places: number[] = [];

  while (!sql.isAtEnd()) {
    if (["BEGIN", "COMMIT"].some((keyword) => sql.takeKeyword(keyword))) {
      sql.takeKeyword("TRANSACTION");
    } else {
      // Thousands of statements begin alike: their columns are read once.
      if (!head || !sql.take(head)) {
        const start = sql.position;
        places = readHead(sql, table, columns);
        head = sql.textSince(start);
      }
      do yield readRow(sql, places, columns.length);
      while (sql.take(","));
    }
    if (!sql.isAtEnd()) sql.expect(";");
  }
}

/** Up to and with VALUES. Tells where in a row each value belongs. */
function readHead(sql: SqlReader, table: string, columns: readonly string[]): number[] {
  if (!sql.takeKeyword("REPLACE")) {
    sql.expectKeyword("INSERT");
    if (sql.takeKeyword("OR")) sql.expectKeyword("REPLACE");
  }
  sql.expectKeyword("INTO");
  if (`"${sql.name()}"` !== table) sql.fail();

  const places: number[] = [];
  sql.expect("(");
  do {
    const place = columns.indexOf(sql.name());
    if (place < 0) sql.fail();
    places.push(place);
  } while (sql.take(","));
  sql.expect(")");
  sql.expectKeyword("VALUES");
  return places;
}

function readRow(sql: SqlReader, places: number[], width: number): ScriptRow {
  const row: ScriptRow = Array(width).fill(null);
  places.forEach((place, index) => {
    sql.expect(index === 0 ? "(" : ",");
    row[place] = sql.value();
  });
  sql.expect(")");
  return row;
}
