import { byAge, openBookSlice } from "../shelf/openBookSlice";
import { MySentence, MySentenceCardService } from "./MySentence";

const sentences = openBookSlice(
  "mySentence",
  {
    all: MySentenceCardService.GetCardSentences,
    add: MySentenceCardService.NewSentence,
    update: MySentenceCardService.UpdateSentence,
    delete: MySentenceCardService.DeleteSentence,
    setViewed: MySentence.setViewed,
  },
  { orders: [byAge], recordingPrefix: (isNew) => (isNew ? "_" : "mySentence_") },
);

export const { actionTypes, reducer, saga } = sentences;
export const actions = {
  setViewed: sentences.actions.setViewed,
  updateState: sentences.actions.updateState,
  fetchMySentences: sentences.actions.fetchItems,
  saveSentence: sentences.actions.saveItem,
  deleteSentence: sentences.actions.deleteItem,
};
