import { getProductOverviewApi } from "@/data/client/home";
import { loadedSlice } from "@/kit/loaded";

/** The whole catalogue. */
export const { actionTypes, actions, reducer, saga, source } = loadedSlice(
  "productOverview",
  getProductOverviewApi,
);
