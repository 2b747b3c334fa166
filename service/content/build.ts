import { createHash } from "node:crypto";
import {
  cpSync,
  existsSync,
  mkdirSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from "node:fs";
import { basename, join } from "node:path";
import { zipSync } from "fflate";
import { settings } from "../settings";
import { addressesAt } from "./catalogue/addresses";
import {
  bookRows,
  books,
  tags,
  wordBookTags,
  type WordBookDates,
} from "./catalogue/books";
import * as home from "./catalogue/home";
import { studyLanguages } from "./catalogue/tables";
import { dailyWords } from "./dailyWords";
import { writeDatabase, type Content, type Row } from "./database";
import { filesIn, publish } from "./publish";
import { buildWordBooks } from "./words/build";

type Build = { folder: string; origin: string };

/** What the last build was made from, and when each word book's scripts last changed. */
type LastBuild = { sources: string; scripts: Scripts };
type Scripts = { [file: string]: { content: string; changed: string } };

/**
 * Builds everything that the service serves, and the content database that the app ships with.
 * Answers false when the last build is still good.
 */
export function buildContent({ folder, origin }: Build): boolean {
  const recordFile = join(folder, "record.json");
  const last: LastBuild = existsSync(recordFile)
    ? JSON.parse(readFileSync(recordFile, "utf8"))
    : { sources: "", scripts: {} };
  const sources = hash(`${origin} ${day(0, "-")} ${stateOf(__dirname)}`);
  if (sources === last.sources) return false;

  const next = join(folder, `next-${process.pid}`);
  rmSync(next, { recursive: true, force: true });
  const storage = join(next, "storage");
  mkdirSync(join(storage, "db"), { recursive: true });
  mkdirSync(join(next, "shipped"));

  const copy = { recursive: true };
  cpSync(join(__dirname, "pictures/drawn"), join(storage, "pictures"), copy);
  cpSync(join(__dirname, "samples/recorded"), join(storage, "samples"), copy);
  buildWordBooks(next, origin);
  const scripts = datedScripts(join(storage, "books/json"), last.scripts);

  const served = contentAt(origin, scripts);
  const file = join(next, "App.db");
  writeDatabase(file, served);
  const zip = zipSync({ "App.db": readFileSync(file) });
  writeFileSync(join(storage, "db/App.zip"), zip);
  rmSync(file);
  writeDatabase(join(next, "shipped/App.db"), asShipped(served));

  publish(storage, join(folder, "storage"), join("db", "App.zip"));
  publish(join(next, "shipped"), join(folder, "shipped"), "App.db");
  rmSync(next, { recursive: true });
  writeFileSync(recordFile, JSON.stringify({ sources, scripts } satisfies LastBuild));
  return true;
}

/** Changes when a file is added, changed or removed. */
function stateOf(folder: string): string {
  return filesIn(folder)
    .map((file) => {
      const { mtimeMs, size } = statSync(join(folder, file));
      return `${file} ${mtimeMs} ${size}`;
    })
    .join("\n");
}

function hash(text: string | Uint8Array): string {
  return createHash("sha256").update(text).digest("hex");
}

/** A script that reads as it did in the last build keeps its day: phones load it only once. */
function datedScripts(folder: string, last: Scripts): Scripts {
  const now = `${day(0, "-")} ${new Date().toTimeString().slice(0, 8)}`;
  return Object.fromEntries(
    filesIn(folder).map((file) => {
      const content = hash(readFileSync(join(folder, file)));
      const known = last[basename(file)];
      const changed = known?.content === content ? known.changed : now;
      return [basename(file), { content, changed }];
    }),
  );
}

function contentAt(origin: string, scripts: Scripts): Content {
  const addresses = addressesAt(origin);
  const datesOf = (code: string): WordBookDates => ({
    words: scripts[`main_book_${code}_words_1000.sql`]?.changed,
    tests: scripts[`main_book_${code}_tests_1000.sql`]?.changed,
  });

  return {
    books: bookRows(addresses, datesOf),
    book_class_language: Object.entries(studyLanguages).map(([language, id]) => ({
      id,
      language,
    })),
    book_to_tag: books.flatMap((book) =>
      book.tags.map((tag) => ({
        book_code: book.code,
        tag_code: `t${tags.indexOf(tag) + 1}`,
        tag_name: tag,
      })),
    ),
    word_book_tag: wordBookTags.map((type_name) => ({ type_name })),
    home_page: [{ total_member: home.totalMembers }],
    daily_words: dailyWords(origin, day),
    homepage_popup_ad: home.popupAds(addresses),
    banner: home.banners(addresses),
    homepage_banner: home.homepageBanners(addresses),
    homepage_video_ad_list: home.videos(addresses),
    notify: home.notices(addresses, day),
    word_home_page: home.wordHomePage(addresses),
    kiv_home_page: home.kivHomePage,
  };
}

/** The app left the house on this day; what came later it learns from the service. */
const releaseDay = "2026-12-15";

function asShipped(content: Content): Content {
  const later = new Set(
    books.filter((book) => book.published > releaseDay).map((book) => book.code),
  );
  const isOld = (row: Row) => !later.has(String(row.book_code ?? row.code));
  const shipped = Object.fromEntries(
    Object.entries(content).map(([table, rows]) => [table, rows.filter(isOld)]),
  );
  return {
    ...shipped,
    books: shipped.books.map((book) => ({
      ...book,
      lastUpdateTimeWordBook: book.lastUpdateTimeWordBook && `${releaseDay} 09:00:00`,
      lastUpdateTimeTest: book.lastUpdateTimeTest && `${releaseDay} 09:00:00`,
    })),
  };
}

/** The local day so many days from today. */
function day(days: number, separator: "-" | "/"): string {
  const date = new Date();
  date.setDate(date.getDate() + days);
  return [date.getFullYear(), date.getMonth() + 1, date.getDate()]
    .map((part) => String(part).padStart(2, "0"))
    .join(separator);
}

if (require.main === module) {
  const started = Date.now();
  const isNew = buildContent({ folder: settings.contentFolder, origin: settings.origin });
  console.log(
    isNew ? `Content built in ${Date.now() - started} ms` : "Content is up to date",
  );
}
