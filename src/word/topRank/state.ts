import { getWordTopRankApi } from "@/data/client/wordBooks";
import { loadedSlice } from "@/kit/loaded";

/** All word books, those downloaded most first. */
export const { actionTypes, actions, reducer, saga, source } = loadedSlice(
  "wordTopRank",
  getWordTopRankApi,
);
