/*
 * Answers for the main home page, its search filters, themed activities, the whole catalogue and a
 * reader's library. Each handler first settles the language from the query, and those that show
 * books then build a catalogue for that request. The library and the activities narrow this
 * catalogue with a test on the book, while the home page sorts and cuts lists taken from it.
 */
import { tags } from "../../content/catalogue/books";
import { activities, promotions } from "../../content/catalogue/promotions";
import { studyLanguages, type StudyLanguage } from "../../content/catalogue/tables";
import {
  languageFrom,
  languageNames,
  phrases,
  tagNames,
  type Language,
} from "../../content/catalogue/translations";
import { get } from "../../http/routes";
import type { Store } from "../../store";
import { okData, refuse, type Family } from "../family";
import { ownedBy } from "./library";
import { catalogueIn, mostWantedFirst, newestFirst } from "./products";
import { bannerItems, videoItems } from "./promotions";

/** The home page, and the catalogue that all areas narrow down. */
export const homePage: Family = {
  tables: "",

  routes: (store) => [
    get("/global_homepage", ({ query }) =>
      okData(homeIn(languageFrom(query.get("lang")), store)),
    ),

    get("/global_homepage/filter", ({ query }) =>
      okData(filtersIn(languageFrom(query.get("lang")))),
    ),

    get("/global_homepage/themedActivity/:id", ({ params, query }) => {
      const all = activities();
      // Own keys count alone: an inherited name such as "constructor" would pass a plain lookup
      // and then fail on its absent article.
      if (!Object.hasOwn(all, params.id)) return refuse(499);
      const activity = all[params.id];
      const language = languageFrom(query.get("lang"));
      // The first part of the article becomes the heading and the rest paragraphs, so three parts
      // give one h2 and two p elements.
      const [heading, ...paragraphs] = activity.article.map((part) => part[language]);
      // The time limit runs to the last second of the final day; without such a day the empty
      // value goes out as it is. Products follow the order of the catalogue, not that of the
      // activity's list.
      return okData({
        html: `<h2>${heading}</h2>${paragraphs.map((part) => `<p>${part}</p>`).join("")}`,
        timeLimit: activity.until && `${activity.until} 23:59:59`,
        products: catalogueIn(language, store).sections(({ code }) =>
          activity.books.includes(code),
        ),
      });
    }),

    get("/book/indexForApp", ({ query }) => {
      const sections = catalogueIn(languageFrom(query.get("lang")), store).sections();
      // The first shelf of each area holds all its books. Some have a second one, for their videos.
      return okData({
        products: sections.map((each) => ({ ...each, data: each.data.slice(0, 1) })),
      });
    }),

    {
      method: "POST",
      path: "/buy/getPurchaseCloudScreen/:uid",
      answer: ({ params, query }) => {
        const catalogue = catalogueIn(languageFrom(query.get("lang")), store);
        // Membership is looked up once, when ownedBy makes its test, and then holds for all books
        // of this answer. Areas in which nothing is owned drop out.
        const data = catalogue.sections(ownedBy(params.uid, store));
        return okData([{ category: "Favorite.Purchased", data }]);
      },
    },
  ],
};

function homeIn(language: Language, store: Store) {
  const catalogue = catalogueIn(language, store);
  // These two can be taken off the catalogue because neither relies on "this", unlike its sections
  // method.
  const { products, topicOf } = catalogue;
  const inArea = (area: string) => products((book) => book.area === area);
  const { journey, tea, kana, exam, cafe, morning, noodles } = promotions;

  // Audio books travel in "cds" and leave "products" empty, the reverse of the other rows. The
  // lists are sorted before they are cut, so the limits of five and six keep the newest and the
  // most downloaded books.
  return {
    newArrival: [
      {
        topic: topicOf("word"),
        headerMoreToShow: true,
        moreProductToShow: true,
        products: newestFirst(inArea("word")).slice(0, 5),
        cds: [],
      },
      {
        topic: topicOf("kiv"),
        headerMoreToShow: true,
        moreProductToShow: false,
        products: [],
        cds: newestFirst(inArea("kiv")),
        banner: videoItems("homepage", language)[1],
      },
    ],
    themedActivity: {
      composite: bannerItems("wide", [journey, tea, kana, exam, cafe], catalogue),
      flat: bannerItems("flat", [morning, noodles], catalogue),
    },
    newProductExpress: videoItems("homepage", language),
    topCharts: (["word", "exam", "conversation"] as const).map((area) => ({
      topic: topicOf(area),
      headerMoreToShow: true,
      moreProductToShow: area === "word",
      products: mostWantedFirst(inArea(area)).slice(0, 6),
      cds: [],
    })),
    topSearches: (["生活", "會話", "旅行", "聽力", "發音"] as const).map((tag) => {
      // The picture comes from the most downloaded book with the tag, so each tag listed here
      // needs at least one book that is out.
      const tagged = mostWantedFirst(products((book) => book.tags.includes(tag)));
      return {
        id: tag,
        name: tagNames[tag][language],
        count: tagged.length,
        imageUrl: tagged[0].imageUrl,
      };
    }),
  };
}

/**
 * Needs no store: the choices are the full lists of languages and tags, whether or not a book
 * matches them now. Ids stay the same in each interface language and just the names change.
 */
const filtersIn = (language: Language) => [
  {
    id: "lang",
    name: phrases.language[language],
    multipleChoice: { enable: true, unit: phrases.languageUnit[language] },
    list: (Object.keys(studyLanguages) as StudyLanguage[]).map((id) => ({
      id,
      name: languageNames[id][language],
    })),
    default: [],
  },
  {
    id: "tags",
    name: phrases.tags[language],
    multipleChoice: { enable: true, unit: phrases.tagUnit[language] },
    list: tags.map((id) => ({ id, name: tagNames[id][language] })),
    default: [],
  },
];
