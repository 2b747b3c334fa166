import { getProductOverviewApi } from "@/data/client/home";
import { placeSlice } from "@/kit/place";

/** The whole catalogue. */
export const { actionTypes, actions, reducer, saga, source } = placeSlice(
  "productOverview",
  getProductOverviewApi,
);
