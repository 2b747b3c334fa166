import { Book } from "@/data/Book";
import type { BookSummary } from "@/data/Book";
import { goTo } from "@/kit/navigation";

/** Opens a book on the page of its area. One that has left the catalogue opens nothing. */
export async function openBookPage(bookCode: string) {
  const book = (await Book.getBook(bookCode))[0];
  switch (book?.area) {
    case "kiv":
      return goTo("ShopGuide", { bookCode });
    case "word":
      return goTo("BookDetail", { data: book });
    case "exam":
      return goTo("ExamBookDetailScreen", { bookData: examBookOf(book) });
  }
}

/** What the page of an exam book is drawn from. */
const examBookOf = ({ slogan, image_url, author, html_content }: BookSummary) => ({
  name: slogan,
  imageUrl: image_url,
  author,
  html: html_content,
});
