import { Book } from "@/data/Book";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { goTo } from "@/kit/navigation";

/** The ways from a single word into its book. */
export const useWordBookNav = () => ({ goBookDetailNav, goListNav });

/** The book's page. Fails, and opens nothing, when there is no such book. */
async function goBookDetailNav(bookCode: string) {
  const book = (await Book.getBook(bookCode))[0];
  if (!book) throw new Error(`no book ${bookCode}`);
  goTo("BookDetail", { data: book });
}

/** The list of the word's level. */
function goListNav({ book_code, level_code, level_name }: DecoratedWord) {
  if (!book_code) return;
  goTo("WordsListScreen", {
    bookCode: book_code,
    levelCode: level_code,
    levelName: level_name,
  });
}
