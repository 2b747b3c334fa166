import { MySentence } from "@/data/ownBooks/mySentences";
import { byAge, openBookSlice } from "../shelf/openBookSlice";

const sentences = openBookSlice("mySentence", MySentence, {
  orders: [byAge],
  recordingPrefix: (isNew) => (isNew ? "_" : "mySentence_"),
});

export const { actionTypes, reducer, saga, source } = sentences;
export const actions = {
  setViewed: sentences.actions.setViewed,
  updateState: sentences.actions.updateState,
  fetchMySentences: sentences.actions.open,
  saveSentence: sentences.actions.saveItem,
  deleteSentence: sentences.actions.deleteItem,
};
