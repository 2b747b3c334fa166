/*
 * Serves the word area and counts downloads. The shared area routes call wordHomeIn with a fresh
 * catalogue, and the download route writes to the table from which each new catalogue reads its
 * counts, so both sides must agree on its columns.
 */
import { promotions } from "../../content/catalogue/promotions";
import type { Language } from "../../content/catalogue/translations";
import { get } from "../../http/routes";
import { ok, refuse, type Family } from "../family";
import { areaRoutes, overviewOf } from "./areaHome";
import { catalogueIn, newestFirst, type Catalogue } from "./products";
import { bannerItems, videoItems } from "./promotions";

/** The word area, and how often its books are downloaded. */
export const wordBooks: Family = {
  tables: `
    CREATE TABLE book_downloads (
      book_code TEXT PRIMARY KEY,
      count INTEGER NOT NULL
    );
  `,

  routes: (store) => [
    ...areaRoutes(store, {
      path: "/wordHomepage",
      area: "word",
      banners: [promotions.market, promotions.journey, promotions.bakery],
      home: wordHomeIn,
    }),

    get("/book/download/:code", ({ params: { code } }) => {
      // The language has no bearing here, as just the code is compared. Looking the book up first
      // keeps unknown, hidden and future codes out of the table.
      const [book] = catalogueIn("zh_tw", store).products((each) => each.code === code);
      if (!book) return refuse(499);
      // The first download inserts a row with 1 and the second raises it to 2, in one statement
      // without a separate read.
      store.run(
        `INSERT INTO book_downloads VALUES (?, 1)
         ON CONFLICT (book_code) DO UPDATE SET count = count + 1`,
        [code],
      );
      return ok();
    }),
  ],
};

function wordHomeIn(catalogue: Catalogue, language: Language) {
  const { products, topicOf } = catalogue;
  const { market, morning, noodles, listening } = promotions;
  // The row's topic id is a study language, so each overview row gets the audio books of its own
  // language.
  const audioIn = (studyLanguage: string) =>
    products((book) => book.area === "kiv" && book.language === studyLanguage);

  return {
    newArrival: {
      topic: topicOf("word"),
      headerMoreToShow: false,
      moreProductToShow: true,
      products: newestFirst(products((book) => book.area === "word")).slice(0, 5),
      cds: [],
    },
    adList1: {
      composite: bannerItems("wide", [market, morning, noodles], catalogue),
      flat: bannerItems("flat", [listening], catalogue),
    },
    adList2: videoItems("word", language).slice(0, 1),
    productOverview: overviewOf("word", catalogue, language).map((row) => ({
      ...row,
      cds: audioIn(row.topic.id),
    })),
  };
}
