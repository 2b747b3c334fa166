import { getQnaApi } from "@/data/client/support";
import { placeSlice } from "@/kit/place";

/** The answers to common questions, in the interface's language. */
export const { actionTypes, actions, reducer, saga, source } = placeSlice(
  "helpScreen",
  getQnaApi,
);
