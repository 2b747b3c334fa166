import { orElse, rowsOf } from "../queries";
import ShareDataService from "../ShareDataService";
import { bookTables } from "./bookTables";
import type { DecoratedWord } from "./DecoratedWord";
import { decorateWords } from "./decorateWords";
import type { WordRow } from "./partOfSpeech";
import { recordColumns } from "./recordColumns";

/** The words of installed books. */
export class Word {
  /** The one test of whether a word book is installed: it has levels. */
  static isWordBookDownloaded(bookCode: string): Promise<boolean> {
    return orElse(false, "Word.isWordBookDownloaded", async () => {
      const levels = await rowsOf(
        ShareDataService.userdb,
        "SELECT id FROM word_levels WHERE book_code = ? LIMIT 1",
        [bookCode],
      );
      return levels.length > 0;
    });
  }

  /** In the order of the book. None on failure, null for an unknown study language. */
  static async wordsOfLevel(
    bookCode: string,
    levelCode: string,
    languageCode: unknown,
  ): Promise<DecoratedWord[] | null> {
    const words = await orElse([], "Word.wordsOfLevel", () =>
      rowsOf<WordRow>(
        ShareDataService.userdb,
        `SELECT words.*, ${recordColumns} FROM ${bookTables(bookCode).words} AS words
         LEFT JOIN words_record AS record
           ON record.word_code = words.word_code AND record.book_code = ?
         WHERE words.level_code = ? ORDER BY words.word_position`,
        [bookCode, levelCode],
      ),
    );
    return decorateWords(languageCode, words);
  }
}
