import type { LanguageCode } from "@/data/languageCodes";

/** The page that explains a word, by the language studied. */
export const detailRoutes = {
  1: "WordsDetail",
  6: "WordsDetailJP",
  7: "WordsDetailKR",
  8: "WordsDetailSP",
  9: "WordsDetailFR",
  10: "WordsDetailGE",
  11: "WordsDetailTH",
  12: "WordsDetailVI",
  13: "WordsDetailCH",
  14: "WordsDetailRU",
} as const satisfies Record<LanguageCode, string>;
