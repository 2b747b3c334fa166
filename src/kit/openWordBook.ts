import { Word } from "@/data/words/Word";
import { goTo } from "./navigation";
import type { KnownWordBook } from "./routes";

type Options = {
  /** Back from the book's levels leads to its page. */
  backToPage?: boolean;
  /** Is told whether the book is on the phone, before its levels or its download open. */
  report: (isInstalled: boolean) => void;
};

/** Leads to a book's levels or, when it is not on the phone yet, to its download. */
export async function openWordBook(
  book: KnownWordBook,
  { backToPage = false, report }: Options,
) {
  const route = {
    bookTitle: book.slogan,
    bookCode: book.code,
    ...(backToPage && { bookData: book }),
  };
  const isInstalled = await Word.isWordBookDownloaded(book.code);
  report(isInstalled);
  if (isInstalled) goTo("Unlock", { ...route, bookId: null });
  else goTo("WordDownloadScreen", route);
}
