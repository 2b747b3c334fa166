import { getFilterApi } from "@/data/client/home";
import { loadedSlice } from "@/kit/loaded";

/** The pickers of every catalogue filter. */
export const { actionTypes, actions, reducer, saga, source } = loadedSlice(
  "filter",
  getFilterApi,
);
