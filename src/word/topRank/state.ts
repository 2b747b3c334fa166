import { getWordTopRankApi } from "@/data/client/wordBooks";
import { placeSlice } from "@/kit/place";

/** All word books, those downloaded most first. */
export const { actionTypes, actions, reducer, saga, source } = placeSlice(
  "wordTopRank",
  getWordTopRankApi,
);
