import { byTitle } from "@/shared/list/byTitle";
import { byAge, openBookSlice } from "../shelf/openBookSlice";
import type { Order } from "../shelf/openBookSlice";
import { MyWord, MyWorkBookService } from "./MyWord";
import type { MyWordRow } from "./MyWord";

/** By the id of their option. */
const orders: Order<MyWordRow>[] = [byTitle, (a, b) => byTitle(b, a), byAge, "random"];

const words = openBookSlice(
  "myWord",
  {
    all: MyWorkBookService.GetBookWords,
    add: MyWorkBookService.NewWord,
    update: MyWorkBookService.UpdateWord,
    delete: MyWorkBookService.DeleteWord,
    setViewed: MyWord.setViewed,
  },
  { orders },
);

export const { actionTypes, reducer, saga } = words;
export const actions = {
  setViewed: words.actions.setViewed,
  updateState: words.actions.updateState,
  fetchMyWords: words.actions.fetchItems,
  sortBy: words.actions.sortBy,
  saveWord: words.actions.saveItem,
  deleteWord: words.actions.deleteItem,
};
