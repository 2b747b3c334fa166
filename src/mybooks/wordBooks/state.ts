import { MyWordBook } from "@/data/ownBooks/myWords";
import { shelfSlice } from "../shelf/shelfSlice";

const books = shelfSlice("myWordBook", MyWordBook);

export const { actionTypes, reducer, saga, source } = books;
export const actions = {
  updateState: books.actions.updateState,
  addMyWordsBook: books.actions.addBook,
  fetchMyWordBooks: books.actions.fetchBooks,
  deleteMyWordBook: books.actions.deleteBook,
};
