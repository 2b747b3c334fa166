import { dataOf } from "@/data/client/exchange";
import { getQnaApi } from "@/data/client/support";
import type { LangKey } from "@/i18n/languages";
import { keyedSlice } from "@/kit/keyedSlice";

/** The answers to common questions, in the interface's language. */
export const { actionTypes, actions, reducer, saga, read } = keyedSlice(
  "helpScreen",
  async (request: { lang: LangKey }) => dataOf(await getQnaApi(request)),
);
