/*
 * Copies the recorded sounds, then turns each word book into rows and the rows into SQL scripts,
 * one for its words and one for its tests. The questions are made from the finished word rows, so
 * those come first.
 */
import { cpSync, mkdirSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { largeBook } from "./largeBook";
import { languages } from "./languages";
import { questionRows } from "./questions";
import { insertScript, type Row } from "./script";
import { wordBooks } from "./wordBooks";
import { wordRows } from "./wordRows";

const largeBookCode = "WBULK5000";

/** Writes the scripts and sounds of all word books to `storage/` in the output folder. */
export function buildWordBooks(outputFolder: string, origin: string) {
  const storage = join(outputFolder, "storage");
  cpSync(join(__dirname, "recorded"), join(storage, "sounds"), { recursive: true });

  for (const book of wordBooks) {
    const words = wordRows(book, origin);
    const tests = questionRows(words, book.language);
    writeScripts(storage, book.source.code, { words, tests });

    // Compares the object itself, so a book has to refer to `languages.english`; a copy with equal
    // fields would yield no large book.
    if (book.language === languages.english) {
      writeScripts(storage, largeBookCode, largeBook(largeBookCode, { words, tests }));
    }
  }
}

function writeScripts(storage: string, code: string, tables: Record<string, Row[]>) {
  const folder = join(storage, "books/json", code);
  mkdirSync(folder, { recursive: true });
  // The key names both table and file: `words` of book X fills `book_X_words` from
  // `main_book_X_words_1000.sql`.
  for (const [table, rows] of Object.entries(tables)) {
    const script = insertScript(`book_${code}_${table}`, rows);
    writeFileSync(join(folder, `main_book_${code}_${table}_1000.sql`), script);
  }
}
