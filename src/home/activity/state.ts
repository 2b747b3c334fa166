import { getThemedActivityApi } from "@/data/client/home";
import { loadedSlice } from "@/kit/loaded";

/** An event. */
export const { actionTypes, actions, reducer, saga, source } = loadedSlice(
  "themedActivity",
  getThemedActivityApi,
);
