import { dataOf } from "@/data/client/exchange";
import { getMyCloudApi } from "@/data/client/home";
import type { LangKey } from "@/i18n/languages";
import { keyedSlice } from "@/kit/keyedSlice";

/** What the learner owns at the service. */
export const { actionTypes, actions, reducer, saga, read } = keyedSlice(
  "myCloud",
  async (request: { lang: LangKey; memberUID: string }) =>
    dataOf(await getMyCloudApi(request)),
);
