import { createHash } from "node:crypto";
import {
  cpSync,
  mkdirSync,
  readFileSync,
  rmSync,
  statSync,
  writeFileSync,
} from "node:fs";
import { basename, join } from "node:path";
import { zipSync } from "fflate";
import { buildAlbums } from "./albums/recordings";
import { day } from "./day";
import { servedContent, shippedContent } from "./database/content";
import { writeDatabase } from "./database/write";
import { filesIn, publish } from "./publish";
import { buildWordBooks } from "./words/build";

type Build = { folder: string; origin: string };

/** What the last build was made from, what it made, and when each word book's scripts last changed. */
type LastBuild = { sources: string; files: string; scripts: Scripts };
type Scripts = { [file: string]: { content: string; changed: string } };

/** The folders of what was drawn and recorded beforehand, and where they stand under `/storage`. */
const places = {
  "pictures/drawn": "pictures",
  "samples/recorded": "samples",
  "exams/recorded": "samples/exams",
  "conversations/recorded": "samples/conversations",
  "pronunciation/recorded": "samples/pronunciation",
  "lessons/recorded": "videos",
};

/** The folders of a build. */
const made = ["storage", "shipped"];

/**
 * Builds everything that the service serves, and the content database that the app ships with.
 * Answers false when the last build is still good and whole.
 */
export function buildContent({ folder, origin }: Build): boolean {
  const recordFile = join(folder, "record.json");
  const last = readRecord(recordFile);
  const sources = hash(`${origin} ${day(0, "-")} ${stateOf(__dirname)}`);
  const built = () => hash(made.map((part) => stateOf(join(folder, part))).join("\n"));
  if (sources === last.sources && built() === last.files) return false;

  const next = join(folder, `next-${process.pid}`);
  rmSync(next, { recursive: true, force: true });
  const storage = join(next, "storage");
  mkdirSync(join(storage, "db"), { recursive: true });
  mkdirSync(join(next, "shipped"));

  for (const [recorded, served] of Object.entries(places)) {
    cpSync(join(__dirname, recorded), join(storage, served), { recursive: true });
  }
  buildAlbums(join(storage, "albums"));
  buildWordBooks(next, origin);
  const scripts = datedScripts(join(storage, "books/json"), last.scripts);

  const served = servedContent(origin, (code) => ({
    words: scripts[`main_book_${code}_words_1000.sql`]?.changed,
    tests: scripts[`main_book_${code}_tests_1000.sql`]?.changed,
  }));
  const file = join(next, "App.db");
  writeDatabase(file, served);
  const zip = zipSync({ "App.db": readFileSync(file) });
  writeFileSync(join(storage, "db/App.zip"), zip);
  rmSync(file);
  writeDatabase(join(next, "shipped/App.db"), shippedContent(served));

  publish(storage, join(folder, "storage"), join("db", "App.zip"));
  publish(join(next, "shipped"), join(folder, "shipped"), "App.db");
  rmSync(next, { recursive: true });
  const record: LastBuild = { sources, files: built(), scripts };
  writeFileSync(recordFile, JSON.stringify(record));
  return true;
}

/** Without a whole record of the last build, everything is built anew. */
function readRecord(file: string): LastBuild {
  try {
    return JSON.parse(readFileSync(file, "utf8"));
  } catch {
    return { sources: "", files: "", scripts: {} };
  }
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

/**
 * When each script last changed. One that reads as it did in the last build keeps its time, so that
 * phones don't load it again.
 */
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
