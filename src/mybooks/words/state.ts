import { MyWord } from "@/data/ownBooks/myWords";
import type { MyWordRow } from "@/data/ownBooks/myWords";
import { byTitle } from "@/shared/list/byTitle";
import { byAge, openBookSlice } from "../shelf/openBookSlice";
import type { Order } from "../shelf/openBookSlice";

/** By the id of their option. */
const orders: Order<MyWordRow>[] = [byTitle, (a, b) => byTitle(b, a), byAge, "random"];

const words = openBookSlice("myWord", MyWord, { orders });

export const { actionTypes, reducer, saga, source } = words;
export const actions = {
  setViewed: words.actions.setViewed,
  updateState: words.actions.updateState,
  fetchMyWords: words.actions.open,
  sortBy: words.actions.sortBy,
  saveWord: words.actions.saveItem,
  deleteWord: words.actions.deleteItem,
};
