import { goTo } from "@/kit/navigation";
import type { LearningRecordRow } from "@/data/LearningRecord";
import { Book } from "@/data/Book";
import { Word } from "@/data/words/Word";

/**
 * Opens the level that was studied. A record may have come from another phone: a book that is not
 * on this one opens its page, from where it can be fetched.
 */
export async function openLearnRecord(record: LearningRecordRow) {
  const { book_code: bookCode, level_code: levelCode, level_name: levelName } = record;
  if (await Word.isWordBookDownloaded(bookCode)) {
    return goTo("WordsListScreen", { bookCode, levelCode, levelName });
  }
  const data = (await Book.getBook(bookCode))[0];
  if (data) goTo("BookDetail", { data });
}
