/*
 * Builds all word books once into a temporary folder, then runs the written SQL scripts of each
 * book in a fresh SQLite database and checks the rows that come out. This covers the whole path
 * from the sources to what a database would load, including the sound files that the rows point
 * to.
 */
import { existsSync, mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { Database } from "node-sqlite3-wasm";
import type { LanguageCode } from "@/data/languageCodes";
import { lettersOf } from "@/data/textTools";
import { wordColumns } from "@/data/words/wordColumns";
import kkGlyphs from "@/widgets/phonetics/kkGlyphs.json";
import { books } from "../catalogue/books";
import { studyLanguages } from "../catalogue/tables";
import { buildWordBooks } from "./build";
import { wordBooks } from "./wordBooks";

/**
 * Nothing listens here and nothing is requested. The address only marks the sounds among the
 * values, and is cut off again to find their files.
 */
const origin = "http://127.0.0.1:1234";
const folder = mkdtempSync(join(tmpdir(), "word-books-"));
beforeAll(() => buildWordBooks(folder, origin));
afterAll(() => rmSync(folder, { recursive: true }));

const questionColumns =
  "level_code, word_code, word, type, question, option, answer, mp3_url";

/**
 * Each tested code needs an entry in the catalogue, the large book's as well; otherwise this
 * throws.
 */
const languageOf = (code: string) =>
  studyLanguages[books.find((book) => book.code === code)!.language] as LanguageCode;

const wordCounts = wordBooks.map(({ source }) => ({
  code: source.code,
  wordCount: source.levels.flatMap(({ words }) => words).length,
}));

// The large book is no part of `wordBooks`, so its count is written out: 50 levels of 100 words.
test.each([...wordCounts, { code: "WBULK5000", wordCount: 5000 }])(
  "$code loads with sounds that exist and questions that can be failed",
  (book) => {
    const { code, wordCount } = book;
    const database = new Database();
    const load = (table: string, columns: string) => {
      const script = join(folder, `storage/books/json/${code}/main_book_${code}`);
      database.exec(`CREATE TABLE "book_${code}_${table}" (${columns})`);
      database.exec(readFileSync(`${script}_${table}_1000.sql`, "utf8"));
      return database.all(`SELECT * FROM "book_${code}_${table}"`) as Row[];
    };
    type Row = { [column: string]: string | null };
    const words = load(
      "words",
      `${wordColumns(languageOf(code))}, PRIMARY KEY (word_code)`,
    );
    const questions = load("tests", questionColumns);
    database.close();

    expect(words).toHaveLength(wordCount);
    expect(questions).toHaveLength(wordCount * 5);

    const texts = [...words, ...questions].flatMap((row) => Object.values(row));
    const sounds = new Set(texts.filter((text) => String(text).startsWith(origin)));
    const isMissing = (sound: string | null) =>
      !existsSync(join(folder, sound!.slice(origin.length)));
    // Comparing lists with an empty one, instead of counting, makes a failure show the offending
    // rows.
    expect(questions.filter((question) => !question.mp3_url)).toEqual([]);
    expect([...sounds].filter(isMissing)).toEqual([]);

    const signs = words.flatMap(({ phonetic_kk, phonetic_uk }) =>
      [phonetic_kk, phonetic_uk].flatMap((phonetic) => lettersOf(phonetic ?? "")),
    );
    expect(signs.filter((sign) => sign !== " " && !(sign in kkGlyphs))).toEqual([]);

    const choices = questions.filter(({ type }) => type !== "spelling");
    // Answer and options must come to four different texts. Answer "a" with "a|b|c|d" gives 4 and
    // passes; "a|b|b|c" gives 3 and fails.
    const isUnfair = ({ option, answer }: Row) =>
      new Set([answer, ...option!.split("|")]).size < 4;
    expect(choices.filter(isUnfair)).toEqual([]);
  },
);
