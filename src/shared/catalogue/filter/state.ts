import { getFilterApi } from "@/data/client/home";
import { placeSlice } from "@/kit/place";

/** The pickers of every catalogue filter. */
export const { actionTypes, actions, reducer, saga, source } = placeSlice(
  "filter",
  getFilterApi,
);
