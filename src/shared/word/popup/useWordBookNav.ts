import { Book } from "@/data/Book";
import { addLogs } from "@/data/client/device";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { goTo } from "@/kit/navigation";
import { openWordBook } from "@/kit/openWordBook";
import type { KnownWordBook } from "@/kit/routes";

/** The ways from a single word into its book. */
export const useWordBookNav = () => ({
  goBookDetailNav,
  getBookThenGoNav,
  goUnlockNav,
  goListNav,
});

/** The book's page. Fails, and opens nothing, when there is no such book. */
async function goBookDetailNav(bookCode: string) {
  const book = (await Book.getBook(bookCode))[0];
  if (!book) throw new Error(`no book ${bookCode}`);
  goTo("BookDetail", { data: book });
}

/** The book itself, installed or not. An unknown code opens nothing. */
async function getBookThenGoNav(bookCode: string) {
  const book = (await Book.getBook(bookCode))[0];
  if (book) await goUnlockNav(book);
}

const goUnlockNav = (book: KnownWordBook) =>
  openWordBook(book, {
    report: (isInstalled) => {
      const name = `bookTitle: ${book.slogan}, bookCode: ${book.code}`;
      const step = `${name} userDownloaded: ${isInstalled}`;
      void addLogs({ endpoint: "goUnlockNav", request_body: step });
      if (isInstalled) void addLogs({ endpoint: "goBookContent", request_body: name });
    },
  });

/** The list of the word's level. */
function goListNav({ book_code, level_code, level_name }: DecoratedWord) {
  if (!book_code) return;
  goTo("WordsListScreen", {
    bookCode: book_code,
    levelCode: level_code,
    levelName: level_name,
  });
}
