import { promotions } from "../../content/catalogue/promotions";
import { studyLanguages, type StudyLanguage } from "../../content/catalogue/tables";
import {
  languageFrom,
  languageNames,
  type Language,
} from "../../content/catalogue/translations";
import { get } from "../../http/routes";
import type { Store } from "../../store";
import { ok, okData, refuse, type Family } from "../family";
import { catalogueIn, newestFirst } from "./products";
import { bannerItems, headerBanners, videoItems } from "./promotions";

/** The word area, and how often its books are downloaded. */
export const wordBooks: Family = {
  tables: `
    CREATE TABLE book_downloads (
      book_code TEXT PRIMARY KEY,
      count INTEGER NOT NULL
    );
  `,

  routes: (store) => [
    get("/wordHomepage", ({ query }) =>
      okData(wordHomeIn(languageFrom(query.get("lang")), store)),
    ),

    get("/wordHomepage/banner", ({ query }) => {
      const { market, journey, bakery } = promotions;
      const catalogue = catalogueIn(languageFrom(query.get("lang")), store);
      return okData(headerBanners([market, journey, bakery], catalogue));
    }),

    get("/wordHomepage/topRank", ({ query }) => {
      const catalogue = catalogueIn(languageFrom(query.get("lang")), store);
      return okData({ products: catalogue.sections(({ area }) => area === "word") });
    }),

    get("/book/download/:code", ({ params: { code } }) => {
      const [book] = catalogueIn("zh_tw", store).products((each) => each.code === code);
      if (!book) return refuse(499);
      store.run(
        `INSERT INTO book_downloads VALUES (?, 1)
         ON CONFLICT (book_code) DO UPDATE SET count = count + 1`,
        [code],
      );
      return ok();
    }),
  ],
};

function wordHomeIn(language: Language, store: Store) {
  const catalogue = catalogueIn(language, store);
  const { products, topicOf } = catalogue;
  const words = newestFirst(products((book) => book.area === "word"));
  const { market, morning, noodles, listening } = promotions;

  return {
    newArrival: {
      topic: topicOf("word"),
      headerMoreToShow: false,
      moreProductToShow: true,
      products: words.slice(0, 5),
      cds: [],
    },
    adList1: {
      composite: bannerItems("wide", [market, morning, noodles], catalogue),
      flat: bannerItems("flat", [listening], catalogue),
    },
    adList2: videoItems("word", language).slice(0, 1),
    productOverview: (Object.keys(studyLanguages) as StudyLanguage[]).map((id) => ({
      topic: { id, name: languageNames[id][language] },
      headerMoreToShow: true,
      moreProductToShow: false,
      products: words.filter(({ filter }) => filter.lang === id),
      cds: products((book) => book.area === "kiv" && book.language === id),
    })),
  };
}
