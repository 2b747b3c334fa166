import type { Tag } from "../../content/catalogue/books";
import { promotions } from "../../content/catalogue/promotions";
import { tagNames, type Language } from "../../content/catalogue/translations";
import { questionOfDay } from "../../content/exams/daily";
import { arrivalsOf, dayInTaipei, overviewOf } from "../catalogue/areaHome";
import type { Catalogue } from "../catalogue/products";
import { bannerItems, videoItems } from "../catalogue/promotions";
import type { Clock } from "../family";

/** The kinds of exams that learners choose from, by their tags. */
const kinds: Tag[] = ["多益", "英檢", "日檢", "韓檢"];

export const examHomeOn = (now: Clock) => (catalogue: Catalogue, language: Language) => {
  const { steps, luck, pass, listening } = promotions;

  return {
    examType: kinds.map((id) => ({ id, name: tagNames[id][language] })),
    daily: dailyQuestion(dayInTaipei(now()), catalogue),
    newArrival: [arrivalsOf("exam", catalogue)],
    adList1: {
      composite: bannerItems("wide", [steps, luck, pass], catalogue),
      flat: bannerItems("flat", [listening], catalogue),
    },
    adList2: videoItems("word", language).slice(1),
    productOverview: overviewOf("exam", catalogue, language),
  };
};

function dailyQuestion(day: number, { products }: Catalogue) {
  const { bookCode, question } = questionOfDay(day);
  const { code, article, options, answer, analyze } = question;
  const place = "1234".indexOf(answer);
  return {
    exam: { code, article, options, answer: "ABCD"[place] ?? answer, analyze },
    product: products((book) => book.code === bookCode)[0],
  };
}
