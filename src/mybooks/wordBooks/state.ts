import { shelfSlice } from "../shelf/shelfSlice";
import { MyWordBook } from "./MyWordBook";

const books = shelfSlice("myWordBook", MyWordBook);

export const { actionTypes, reducer, saga, source } = books;
export const actions = {
  updateState: books.actions.updateState,
  addMyWordsBook: books.actions.addBook,
  fetchMyWordBooks: books.actions.fetchBooks,
  deleteMyWordBook: books.actions.deleteBook,
};
