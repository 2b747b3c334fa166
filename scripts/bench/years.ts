import { readFileSync } from "node:fs";
import type { Page } from "@playwright/test";
import { Database } from "node-sqlite3-wasm";
import {
  changedContent,
  copyDatabase,
  queryDatabase,
  storedDatabase,
} from "../../e2e/support";
import { bookTables } from "../../src/data/words/bookTables";
import { wordColumnDefinition, wordColumns } from "../../src/data/words/wordColumns";
import { aStudyRecord } from "../../test/studyRecord";
import { manyBooks } from "./findAgain";
import { noteHome, startTime } from "./start";
import { median, openApp, print } from "./tools";
import type { Bench } from "./tools";

/** How much a learner has of all that grows over the years. */
type Learner = Record<"books" | "news" | "days" | "messages" | "wordBooks", number>;

const learners: Learner[] = [
  { books: 1, news: 1, days: 1, messages: 1, wordBooks: 1 },
  { books: 3000, news: 1000, days: 5000, messages: 1000, wordBooks: 31 },
];

type Prepare = (page: Page) => Promise<void>;

/** What three years of learning make slower: a new learner's times, and those of an old one. */
export async function measureYears(bench: Bench) {
  const kinds = learners.map(answersFor);
  const pages: Page[] = [];
  for (const [index, prepare] of kinds.entries()) {
    pages.push(await openMember(bench, learners[index], prepare));
  }
  const starts = await inTurns(5, pages, (page) => startAgain(bench, page));
  for (const page of pages) await page.context().close();
  print("Second start of a new learner, and after three years", starts);

  const diaries = await inTurns(3, kinds, (prepare) => signInToDiary(bench, prepare));
  print("From 登入 to the diary's entries, for the same two", diaries);
}

/** The median for each. They take turns, so that a busy moment of the machine meets them all. */
async function inTurns<Kind>(
  rounds: number,
  kinds: Kind[],
  measure: (kind: Kind) => Promise<number>,
): Promise<string> {
  const times = kinds.map((): number[] => []);
  for (let round = 0; round < rounds; round++) {
    for (const [index, kind] of kinds.entries()) times[index].push(await measure(kind));
  }
  return times.map((each) => `${(median(each) / 1000).toFixed(2)} s`).join(", ");
}

/** Lets a page hear from the service what belongs to this learner. */
function answersFor({ books, news, days, messages, wordBooks }: Learner): Prepare {
  const content = changedContent(`${manyBooks(books)}
    INSERT INTO notify (type, active, book_code)
    SELECT 'newBook', 1, code FROM books WHERE code GLOB 'B????' LIMIT ${news};`);
  const places = Array.from({ length: days }, (_, index) =>
    aStudyRecord({
      book_code: `B${String(index % wordBooks).padStart(4, "0")}`,
      created_at: new Date(Date.UTC(2012, 0, index)).toISOString().slice(0, 10),
    }),
  );
  const tickets = Array.from({ length: messages }, (_, index) => ({
    id: index + 1,
    mainID: 0,
    title: "Sound",
    questions: "I hear nothing.",
    questionsTime: index * 3_600_000,
    report: "<p>Please start the app again.</p>",
    reportTime: index * 3_600_000 + 1,
    isReport: 1,
    isDone: 1,
    imagesURL: "",
  }));
  const answers = {
    "**/learning_record/index": { data: places },
    "**/querySupportMember": tickets,
  };
  return async (page) => {
    await page.route("**/storage/db/App.zip", (route) =>
      route.fulfill({ body: content }),
    );
    for (const [address, results] of Object.entries(answers)) {
      await page.route(address, (route) =>
        route.fulfill({ json: { status: 200, results } }),
      );
    }
  };
}

/** After the first start, with the learner's word books in place. */
async function openMember(bench: Bench, learner: Learner, prepare: Prepare) {
  const page = await openApp(bench, {
    member: "42",
    prepare: async (opening) => {
      await opening.addInitScript(noteHome);
      await prepare(opening);
    },
  });
  const records = () =>
    queryDatabase(page, "user_42.db", "SELECT id FROM learning_records");
  while ((await records()).length < learner.days) await page.waitForTimeout(200);
  // While the app is closed its files can be changed.
  await page.goto(`${bench.appOrigin}/logo.png`);
  await changeDatabase(page, "user_42.db", wordBooksOf(learner));
  return page;
}

async function startAgain({ appOrigin }: Bench, page: Page): Promise<number> {
  await page.goto(appOrigin);
  const time = await startTime(page);
  // The app goes on working after a start. That must not slow down the next one.
  await page.waitForTimeout(1000);
  return time;
}

/** Milliseconds from the press on a new phone to the first record on the page that lists them. */
async function signInToDiary(bench: Bench, prepare: Prepare): Promise<number> {
  const page = await openApp(bench, { prepare });
  const press = (name: string) => page.getByRole("button", { name }).last().click();
  await press("會員專區");
  await page.getByLabel("手機號碼／電子信箱").fill("0912345678");
  await page.getByLabel("密碼", { exact: true }).fill("kotonami1");
  const begin = performance.now();
  await page.getByRole("button", { name: "登入", exact: true }).click();
  await page.getByRole("button", { name: "單字學習" }).waitFor();
  await press("會員專區");
  await press("學習紀錄");
  await page.getByText("上次使用時間").first().waitFor();
  const time = performance.now() - begin;
  await page.context().close();
  return time;
}

/** Word books of 1,000 words each, all of them met. */
function wordBooksOf({ wordBooks }: Learner): string {
  const columns = wordColumns(1).map(wordColumnDefinition).join();
  const books = Array.from({ length: wordBooks }, (_, index) => {
    const code = `B${String(index).padStart(4, "0")}`;
    const { words, tests } = bookTables(code);
    return `
      CREATE TABLE ${words} (${columns}, PRIMARY KEY (word_code));
      INSERT INTO ${words} (level_code, level_name, word_code, word)
      SELECT n / 100, 'Level ' || n / 100, n, 'word ' || n FROM numbers;
      CREATE TABLE ${tests} (id INTEGER PRIMARY KEY, level_code TEXT, word_code TEXT);
      INSERT INTO word_levels (book_code, level_code, level_name, word_count)
      SELECT '${code}', level_code, level_name, COUNT(*) FROM ${words} GROUP BY level_code;
      INSERT INTO words_record (book_code, word_code, language_name, zh_name)
      SELECT '${code}', word_code, '英文', '' FROM ${words};`;
  });
  return `
    CREATE TEMP TABLE numbers AS
      WITH RECURSIVE numbers (n) AS (SELECT 0 UNION ALL SELECT n + 1 FROM numbers WHERE n < 999)
      SELECT n FROM numbers;
    ${books.join("")}`;
}

async function changeDatabase(page: Page, name: string, sql: string) {
  const file = await copyDatabase(page, name);
  const database = new Database(file);
  database.exec(`BEGIN; ${sql} COMMIT;`);
  database.close();
  const stored = await storedDatabase(page, name);
  await stored.evaluate(
    async (handle, address) => {
      const data = await (await fetch(address)).arrayBuffer();
      const writing = await handle.createWritable({ keepExistingData: true });
      await writing.write({ type: "write", position: 4096, data });
      await writing.truncate(4096 + data.byteLength);
      await writing.close();
    },
    `data:;base64,${readFileSync(file, "base64")}`,
  );
}
