export type Row = { [column: string]: string | number | undefined };

const rowsPerStatement = 100;

/** The rows as INSERT statements that name every column filled somewhere. */
export function insertScript(table: string, rows: Row[]): string {
  const columns = [...new Set(rows.flatMap(Object.keys))];
  const head = `INSERT INTO "${table}" (${columns.join(", ")}) VALUES\n`;
  const lines = rows.map(
    (row) => `(${columns.map((column) => literal(row[column])).join(", ")})`,
  );

  let script = "";
  for (let start = 0; start < lines.length; start += rowsPerStatement) {
    script += `${head}${lines.slice(start, start + rowsPerStatement).join(",\n")};\n`;
  }
  return script;
}

function literal(value: string | number | undefined): string {
  if (value === undefined) return "NULL";
  return typeof value === "number" ? String(value) : `'${value.replace(/'/g, "''")}'`;
}
