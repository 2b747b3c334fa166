import { dataOf } from "@/data/client/exchange";
import { getProductOverviewApi } from "@/data/client/home";
import type { LangKey } from "@/i18n/languages";
import { keyedSlice } from "@/kit/keyedSlice";

/** The whole catalogue. */
export const { actionTypes, actions, reducer, saga, read } = keyedSlice(
  "productOverview",
  async (request: { lang: LangKey }) => dataOf(await getProductOverviewApi(request)),
);
