import { getMyCloudApi } from "@/data/client/home";
import { placeSlice } from "@/kit/place";

/** What the learner owns at the service. */
export const { actionTypes, actions, reducer, saga, source } = placeSlice(
  "myCloud",
  getMyCloudApi,
);
