import { current } from "@/data/current";
import { sqliteTool } from "@/data/sqliteTool";
import { createUserTables } from "@/data/userTables";

/** A new learner's database. */
export async function openUserDatabase() {
  await sqliteTool.deleteDB("learner.db");
  const db = await sqliteTool.openDB("learner.db", false);
  await createUserTables(db);
  current.userdb = db;
}

export function script(
  table: string,
  columns: string[],
  rows: (string | number)[][],
): string {
  const names = columns.map((name) => `"${name}"`).join(", ");
  const quoted = (value: string | number) =>
    typeof value === "number" ? value : `'${value.replaceAll("'", "''")}'`;
  return rows
    .map(
      (row) =>
        `INSERT INTO "${table}" (${names}) VALUES (${row.map(quoted).join(", ")});\n`,
    )
    .join("");
}

/** Words as level, code and text. */
export const wordsScript = (book: string, words: [string, string, string][]) =>
  script(
    `book_${book}_words`,
    ["level_code", "level_name", "word_code", "word", "noun", "word_position"],
    words.map(([level, code, word], index) => [
      level,
      `Level ${level}`,
      code,
      word,
      `${word} 的意思`,
      index + 1,
    ]),
  );

export const testsScript = (book: string, wordCodes: string[]) =>
  script(
    `book_${book}_tests`,
    ["level_code", "word_code", "type", "question", "option", "answer"],
    wordCodes.map((code) => ["1", code, "creading", "意思", "a|b|c", code]),
  );
