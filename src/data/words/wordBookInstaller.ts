import type { Database, SqlHandle } from "@/platform/database";
import { log } from "@/platform/log";
import { createQueue } from "@/platform/queue";
import type { ContentBook } from "../Book";
import { localTime } from "../clock";
import { isLanguageCode } from "../languageCodes";
import { rowsOf, userdb } from "../queries";
import { getDownloadTime, setDownloadTime } from "../storageHelper";
import { bookTables } from "./bookTables";
import { scriptRows, type ScriptRow } from "./scriptRows";
import { wordColumnDefinition, wordColumns } from "./wordColumns";

/** Few enough to read without holding up a tap. SQLite takes 32,766 at most. */
const valuesPerStatement = 12_000;
/** Each turn ends with a commit, which costs as much as several statements. */
const statementsPerTurn = 8;

const testColumns = [
  "id",
  "level_code",
  "word_code",
  "word",
  "type",
  "question",
  "option",
  "answer",
  "mp3_url",
];
// Levels are read one at a time: the unique pairs are there for their index.
const testDefinitions = [
  "id INTEGER PRIMARY KEY AUTOINCREMENT",
  ...testColumns.slice(1).map((column) => `${column} TEXT`),
  "UNIQUE (level_code, id)",
];
const wordDefinitions = (columns: string[]) => [
  ...columns.map(wordColumnDefinition),
  "PRIMARY KEY (word_code)",
  "UNIQUE (level_code, word_code)",
];

const timeKey = (bookCode: string) => `${bookCode}-wordBook`;

const inTurn = createQueue();

/** One installation or removal at a time: none ever meets another half done. */
const change = <Result>(db: Database, work: () => Promise<Result>) =>
  db.keepOpenFor(() => inTurn(work));

type Book = Pick<ContentBook, "code" | "language_code" | "lastUpdateTimeWordBook">;

/**
 * Installs a word book, or its newer version. Fails without a trace: the book and all that the
 * learner has done with it are then as before. `onLoaded`: only the last, short step is left.
 */
export async function installWordBook(
  book: Book,
  wordsScript: string,
  testsScript: string,
  onLoaded?: () => void,
  db: Database = userdb(),
): Promise<void> {
  return change(db, async () => {
    const { code, language_code: language } = book;
    const tables = bookTables(code);
    if (!isLanguageCode(language)) throw new Error("unknown study language");
    const columns = wordColumns(language);
    const time = book.lastUpdateTimeWordBook || localTime();

    await clearUnfinished(db);
    try {
      await createTable(db, "new_words", wordDefinitions(columns));
      await fill(
        db,
        "new_words",
        columns,
        scriptRows(wordsScript, tables.words, columns),
      );
      await createTable(db, "new_tests", testDefinitions);
      await fill(
        db,
        "new_tests",
        testColumns,
        scriptRows(testsScript, tables.tests, testColumns),
      );
      onLoaded?.();
      await db.transaction(async (handle) => {
        await replaceLevels(handle, code);
        await replaceTable(handle, tables.words, "new_words");
        await replaceTable(handle, tables.tests, "new_tests");
        await markInstalled(handle, code, time);
      });
    } catch (error) {
      await clearUnfinished(db);
      throw error;
    }
    setDownloadTime(timeKey(code), time);
  });
}

/** Removes a word book with all that the learner has done with its words. */
export async function removeWordBook(
  bookCode: string,
  db: Database = userdb(),
): Promise<void> {
  const { words, tests } = bookTables(bookCode);
  await change(db, () =>
    db.transaction(async (handle) => {
      await handle.executeSql(`DROP TABLE IF EXISTS ${words}`);
      await handle.executeSql(`DROP TABLE IF EXISTS ${tests}`);
      for (const table of ["downloadeds", "word_levels", "words_record"]) {
        await handle.executeSql(`DELETE FROM ${table} WHERE book_code = ?`, [bookCode]);
      }
    }),
  );
}

/** Which version of a book this user has: its time in the catalogue when it was installed. */
export async function wordBookInstallTime(bookCode: string): Promise<string | null> {
  const own = await rowsOf<{ value: string }>(
    userdb(),
    "SELECT value FROM config WHERE code = ?",
    [timeKey(bookCode)],
  );
  // Earlier versions of the app stored the time for the whole phone, not in each user's file.
  return own[0]?.value ?? (await getDownloadTime(timeKey(bookCode))) ?? null;
}

/** Removes what is left of an installation that failed, or during which the app was closed. */
export async function clearUnfinished(db: SqlHandle) {
  for (const table of ["new_words", "new_tests"]) {
    await db
      .executeSql(`DROP TABLE IF EXISTS ${table}`)
      .catch((error) => log.warn(`${table} stays`, error));
  }
}

const createTable = (db: Database, table: string, definitions: string[]) =>
  db.executeSql(`CREATE TABLE ${table} (${definitions.join(", ")})`);

/** Writes in several transactions, between which a screen opened meanwhile can run its queries. */
async function fill(
  db: Database,
  table: string,
  columns: string[],
  rows: Iterable<ScriptRow>,
) {
  const names = columns.join(", ");
  const row = `(${columns.map(() => "?").join(",")})`;
  const statements = batches(rows);
  let next = statements.next();
  if (next.done) throw new Error(`nothing for ${table}`);

  while (!next.done) {
    await db.transaction(async (handle) => {
      for (let count = 0; count < statementsPerTurn && !next.done; count++) {
        const batch = next.value;
        await handle.executeSql(
          `INSERT OR ${batch[0].onRepeat} INTO ${table} (${names})
           VALUES ${batch.map(() => row).join(",")}`,
          batch.flatMap(({ values }) => values),
        );
        next = statements.next();
      }
    });
  }
}

function* batches(rows: Iterable<ScriptRow>): Generator<ScriptRow[]> {
  let batch: ScriptRow[] = [];
  for (const row of rows) {
    const isFull = batch.length * row.values.length >= valuesPerStatement;
    if (isFull || (batch.length > 0 && batch[0].onRepeat !== row.onRepeat)) {
      yield batch;
      batch = [];
    }
    batch.push(row);
  }
  if (batch.length > 0) yield batch;
}

async function replaceTable(handle: SqlHandle, table: string, newTable: string) {
  await handle.executeSql(`DROP TABLE IF EXISTS ${table}`);
  await handle.executeSql(`ALTER TABLE ${newTable} RENAME TO ${table}`);
}

/** A new level takes over what the learner has done in the old one with the same code. */
async function replaceLevels(handle: SqlHandle, bookCode: string) {
  const [{ last }] = await rowsOf<{ last: number | null }>(
    handle,
    "SELECT MAX(id) AS last FROM word_levels",
  );
  await handle.executeSql(
    `INSERT INTO word_levels (book_code, level_code, level_name, word_count, start_at,
       last_learned_at, word_learned, word_need_review)
     SELECT ?, level.level_code, level.level_name, level.word_count, old.start_at,
       old.last_learned_at, old.word_learned, old.word_need_review
     FROM (SELECT level_code, COUNT(*) AS word_count,
             (SELECT level_name FROM new_words WHERE level_code = word.level_code LIMIT 1)
               AS level_name
           FROM new_words AS word GROUP BY level_code) AS level
     LEFT JOIN word_levels AS old
       ON old.book_code = ? AND old.level_code = level.level_code
     ORDER BY CAST(level.level_code AS INTEGER), level.level_code`,
    [bookCode, bookCode],
  );
  await handle.executeSql("DELETE FROM word_levels WHERE book_code = ? AND id <= ?", [
    bookCode,
    last ?? 0,
  ]);
}

async function markInstalled(handle: SqlHandle, bookCode: string, time: string) {
  await handle.executeSql(
    `INSERT INTO downloadeds (book_code, downloaded_at)
     SELECT ?, ? WHERE NOT EXISTS (SELECT id FROM downloadeds WHERE book_code = ?)`,
    [bookCode, localTime(), bookCode],
  );
  await handle.executeSql("DELETE FROM config WHERE code = ?", [timeKey(bookCode)]);
  await handle.executeSql("INSERT INTO config (code, value) VALUES (?, ?)", [
    timeKey(bookCode),
    time,
  ]);
}
