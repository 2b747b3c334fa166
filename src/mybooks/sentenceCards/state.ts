import { MySentenceCard } from "@/data/ownBooks/mySentences";
import { shelfSlice } from "../shelf/shelfSlice";

const cards = shelfSlice("mySentenceCard", MySentenceCard);

export const { actionTypes, reducer, saga, source } = cards;
export const actions = {
  updateState: cards.actions.updateState,
  addMySentencesCard: cards.actions.addBook,
  fetchMySentenceCards: cards.actions.fetchBooks,
  deleteMySentenceCard: cards.actions.deleteBook,
};
