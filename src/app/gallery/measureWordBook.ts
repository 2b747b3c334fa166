import { getWordBookScript } from "@/data/client/wordBooks";
import { languageCodes } from "@/data/languageCodes";
import { current } from "@/data/current";
import { sqliteTool } from "@/data/sqliteTool";
import { createUserTables } from "@/data/userTables";
import { bookTables } from "@/data/words/bookTables";
import { scriptRows } from "@/data/words/scriptRows";
import { wordColumns } from "@/data/words/wordColumns";
import { installWordBook } from "@/data/words/wordBookInstaller";

const code = "WBULK5000";
const language = languageCodes.LANGUAGE_CODE_ENGLISH;
const book = { code, language_code: language, lastUpdateTimeWordBook: null };
const databaseName = "measure-words.db";
const valuesPerStatement = 12_000;

/**
 * Milliseconds for a book of 5,000 words: to install it, and to insert the same rows plainly.
 * `pause` is the longest time that the page could not answer a tap.
 */
export async function measureWordBook() {
  const [words, tests] = await Promise.all([
    getWordBookScript(code, "words"),
    getWordBookScript(code, "tests"),
  ]);
  const rounds = [];
  for (let round = 0; round < 3; round++) {
    const plain = await insertPlainly(words, tests);
    rounds.push({ plain, ...(await installBook(words, tests)) });
  }
  rounds.sort((a, b) => a.install / a.plain - b.install / b.plain);
  return rounds[1];
}

async function installBook(words: string, tests: string) {
  const db = await sqliteTool.openDB(databaseName, false);
  await createUserTables(db);
  current.userdb = db;

  const endWatch = watchPauses();
  const install = await timeOf(() => installWordBook(book, words, tests));
  const pause = endWatch();

  current.userdb = null;
  await sqliteTool.deleteDB(databaseName);
  return { install, pause };
}

async function insertPlainly(words: string, tests: string): Promise<number> {
  const names = bookTables(code);
  const testColumns = "id level_code word_code word type question option answer mp3_url";
  const tables = [
    [names.words, wordColumns(language), words],
    [names.tests, testColumns.split(" "), tests],
  ] as const;
  const filled = tables.map(([table, columns, script]) => ({
    table,
    columns,
    rows: [...scriptRows(script, table, columns)].map((row) => row.values),
  }));

  const db = await sqliteTool.openDB(databaseName, false);
  const time = await timeOf(() =>
    db.transaction(async (handle) => {
      for (const { table, columns, rows } of filled) {
        await handle.executeSql(`CREATE TABLE ${table} (${columns.join()})`);
        const size = Math.floor(valuesPerStatement / columns.length);
        const marks = `(${columns.map(() => "?").join()})`;
        for (let start = 0; start < rows.length; start += size) {
          const part = rows.slice(start, start + size);
          const values = part.map(() => marks).join();
          await handle.executeSql(`INSERT INTO ${table} VALUES ${values}`, part.flat());
        }
      }
    }),
  );
  await sqliteTool.deleteDB(databaseName);
  return time;
}

async function timeOf(work: () => Promise<unknown>): Promise<number> {
  const begin = performance.now();
  await work();
  return performance.now() - begin;
}

/** Call the answer to end it and to learn the longest pause. */
function watchPauses(): () => number {
  let last = performance.now();
  let longest = 0;
  const timer = setInterval(() => {
    longest = Math.max(longest, performance.now() - last);
    last = performance.now();
  }, 5);
  return () => {
    clearInterval(timer);
    return longest;
  };
}
