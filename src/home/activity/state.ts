import { dataOf } from "@/data/client/exchange";
import { getThemedActivityApi } from "@/data/client/home";
import type { LangKey } from "@/i18n/languages";
import { keyedSlice } from "@/kit/keyedSlice";

/** An event. */
export const { actionTypes, actions, reducer, saga, read } = keyedSlice(
  "themedActivity",
  async (request: { promoteId: string; lang: LangKey }) =>
    dataOf(await getThemedActivityApi(request)),
);
