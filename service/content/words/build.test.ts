import { existsSync, mkdtempSync, readFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { Database } from "node-sqlite3-wasm";
import type { LanguageCode } from "@/data/languageCodes";
import { lettersOf } from "@/data/textTools";
import { wordColumns } from "@/data/words/wordColumns";
import kkGlyphs from "@/widgets/phonetics/kkGlyphs.json";
import { buildWordBooks } from "./build";

const origin = "http://127.0.0.1:1234";
const folder = mkdtempSync(join(tmpdir(), "word-books-"));
beforeAll(() => buildWordBooks(folder, origin));

const questionColumns =
  "level_code, word_code, word, type, question, option, answer, mp3_url";

test.each<[code: string, language: LanguageCode, words: number]>([
  ["WEN01", 1, 60],
  ["WEN02", 1, 16],
  ["WEN03", 1, 16],
  ["WJA01", 6, 24],
  ["WJA02", 6, 12],
  ["WKO01", 7, 24],
  ["WKO02", 7, 12],
  ["WES01", 8, 20],
  ["WFR01", 9, 20],
  ["WDE01", 10, 20],
  ["WTH01", 11, 20],
  ["WVI01", 12, 20],
  ["WZH01", 13, 20],
  ["WRU01", 14, 20],
  ["WBULK5000", 1, 5000],
])("%s loads with sounds that exist and questions that can be failed", (...book) => {
  const [code, language, wordCount] = book;
  const database = new Database();
  const load = (table: string, columns: string) => {
    const script = join(folder, `storage/books/json/${code}/main_book_${code}`);
    database.exec(`CREATE TABLE "book_${code}_${table}" (${columns})`);
    database.exec(readFileSync(`${script}_${table}_1000.sql`, "utf8"));
    return database.all(`SELECT * FROM "book_${code}_${table}"`) as Row[];
  };
  type Row = { [column: string]: string | null };
  const words = load("words", `${wordColumns(language)}, PRIMARY KEY (word_code)`);
  const questions = load("tests", questionColumns);
  database.close();

  expect(words).toHaveLength(wordCount);
  expect(questions).toHaveLength(wordCount * 5);

  const texts = [...words, ...questions].flatMap((row) => Object.values(row));
  const sounds = new Set(texts.filter((text) => String(text).startsWith(origin)));
  const isMissing = (sound: string | null) =>
    !existsSync(join(folder, sound!.slice(origin.length)));
  expect(questions.filter((question) => !question.mp3_url)).toEqual([]);
  expect([...sounds].filter(isMissing)).toEqual([]);

  const signs = words.flatMap(({ phonetic_kk, phonetic_uk }) =>
    [phonetic_kk, phonetic_uk].flatMap((phonetic) => lettersOf(phonetic ?? "")),
  );
  expect(signs.filter((sign) => sign !== " " && !(sign in kkGlyphs))).toEqual([]);

  const choices = questions.filter(({ type }) => type !== "spelling");
  const isUnfair = ({ option, answer }: Row) =>
    new Set([answer, ...option!.split("|")]).size < 4;
  expect(choices.filter(isUnfair)).toEqual([]);
});
