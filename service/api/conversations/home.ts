/*
 * Makes the content of the conversation home page from the day's sentence, rows of books, banners
 * and videos.
 */
import { promotions } from "../../content/catalogue/promotions";
import type { Language } from "../../content/catalogue/translations";
import { sentenceOfDay } from "../../content/conversations/daily";
import { arrivalsOf, dayInTaipei, overviewOf } from "../catalogue/areaHome";
import type { Catalogue } from "../catalogue/products";
import { bannerItems, videoItems } from "../catalogue/promotions";
import type { Clock } from "../family";

/**
 * Takes the clock when the routes are built and returns the function that runs per request. Time
 * is read in that inner function, so the sentence changes at midnight in Taipei without a restart.
 */
export const conversationHomeOn =
  (now: Clock) => (catalogue: Catalogue, language: Language) => {
    const { hello, weekend, cafe, smallTalk } = promotions;
    return {
      daily: { conversation: sentenceOfDay(dayInTaipei(now())) },
      newArrival: [arrivalsOf("conversation", catalogue)],
      adList1: {
        composite: bannerItems("wide", [weekend, hello, cafe], catalogue),
        flat: bannerItems("flat", [smallTalk], catalogue),
      },
      adList2: videoItems("word", language).slice(1),
      productOverview: overviewOf("conversation", catalogue, language),
    };
  };
