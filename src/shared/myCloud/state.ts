import { getMyCloudApi } from "@/data/client/home";
import { loadedSlice } from "@/kit/loaded";

/** What the learner owns at the service. */
export const { actionTypes, actions, reducer, saga, source } = loadedSlice(
  "myCloud",
  getMyCloudApi,
);
