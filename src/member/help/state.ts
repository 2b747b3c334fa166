import { getQnaApi } from "@/data/client/support";
import { loadedSlice } from "@/kit/loaded";

/** The answers to common questions, in the interface's language. */
export const { actionTypes, actions, reducer, saga, source } = loadedSlice(
  "helpScreen",
  getQnaApi,
);
