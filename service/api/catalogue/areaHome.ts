/*
 * Builds the three routes that the learning areas share (home page, header banners and ranking)
 * and the rows of books that such pages show. An area hands its path, banners and a function for
 * its own home content to areaRoutes, which reads the language of each request and passes on a
 * catalogue in that language. The row builders draw on the same catalogue, so names and download
 * counts agree within one answer.
 */
import type { Promotion } from "../../content/catalogue/promotions";
import {
  studyLanguages,
  type Area,
  type StudyLanguage,
} from "../../content/catalogue/tables";
import {
  languageFrom,
  languageNames,
  type Language,
} from "../../content/catalogue/translations";
import { get } from "../../http/routes";
import type { Store } from "../../store";
import { okData } from "../family";
import { catalogueIn, newestFirst, type Catalogue } from "./products";
import { headerBanners } from "./promotions";

type AreaHome = {
  path: string;
  area: Area;
  banners: Promotion[];
  home: (catalogue: Catalogue, language: Language) => object;
};

/** What the home pages of the learning areas ask for alike. */
export function areaRoutes(store: Store, { path, area, banners, home }: AreaHome) {
  // Turns a function of catalogue and language into a request handler. The catalogue is made anew
  // for each request, so a download that was just counted shows in the next answer.
  const answer = (dataIn: (catalogue: Catalogue, language: Language) => unknown) =>
    function ({ query }: { query: URLSearchParams }) {
      const language = languageFrom(query.get("lang"));
      return okData(dataIn(catalogueIn(language, store), language));
    };

  // The paths grow from the area's own: "/wordHomepage" also gives "/wordHomepage/banner" and
  // "/wordHomepage/topRank".
  return [
    get(path, answer(home)),
    get(
      `${path}/banner`,
      answer((catalogue) => headerBanners(banners, catalogue)),
    ),
    get(
      `${path}/topRank`,
      answer((catalogue) => ({
        products: catalogue.sections((book) => book.area === area),
      })),
    ),
  ];
}

/** All books of an area in one row. */
export const arrivalsOf = (area: Area, { products, topicOf }: Catalogue) => ({
  topic: topicOf(area),
  headerMoreToShow: false,
  moreProductToShow: true,
  products: newestFirst(products((book) => book.area === area)),
  cds: [],
});

/** An area's books by study language; languages without any are left out. */
export const overviewOf = (area: Area, { products }: Catalogue, language: Language) =>
  (Object.keys(studyLanguages) as StudyLanguage[])
    .map((id) => ({
      topic: { id, name: languageNames[id][language] },
      headerMoreToShow: true,
      moreProductToShow: false,
      products: newestFirst(
        products((book) => book.area === area && book.language === id),
      ),
      cds: [],
    }))
    .filter((row) => row.products.length > 0);

/** Days since 1970 where the service's readers are. */
export const dayInTaipei = (time: number) =>
  Math.floor((time + 8 * 3_600_000) / 86_400_000);
