import { getThemedActivityApi } from "@/data/client/home";
import { placeSlice } from "@/kit/place";

/** An event. */
export const { actionTypes, actions, reducer, saga, source } = placeSlice(
  "themedActivity",
  getThemedActivityApi,
);
