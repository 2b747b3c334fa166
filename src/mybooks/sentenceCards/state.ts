import { shelfSlice } from "../shelf/shelfSlice";
import { MySentenceCard } from "./MySentenceCard";

const cards = shelfSlice("mySentenceCard", MySentenceCard);

export const { actionTypes, reducer, saga, source } = cards;
export const actions = {
  updateState: cards.actions.updateState,
  addMySentencesCard: cards.actions.addBook,
  fetchMySentenceCards: cards.actions.fetchBooks,
  deleteMySentenceCard: cards.actions.deleteBook,
};
