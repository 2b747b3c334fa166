import type { LangKey } from "@/i18n/languages";
import type {
  AreaHomeData,
  HeaderBanner,
  ProductSection,
  TopicContent,
} from "../catalogue";
import { address } from "./exchange";
import { areaHome, sections, topic } from "./form";
import { get, request } from "./request";
import { textFile } from "./textFile";

export type WordHomeData = AreaHomeData & { newArrival?: TopicContent };

export const getWordHome = ({ lang }: { lang: LangKey }) =>
  get<WordHomeData>(
    "getWordHome",
    address`/wordHomepage?lang=${lang}`,
    { ...areaHome, "newArrival?": topic },
    { lang },
  );

export const getWordBannersApi = ({ lang }: { lang: LangKey }) =>
  get<HeaderBanner[]>(
    "getWordBannersApi",
    address`/wordHomepage/banner?lang=${lang}`,
    "list",
    {
      lang,
    },
  );

export const getWordTopRankApi = ({ lang }: { lang: LangKey }) =>
  get<{ products?: ProductSection[] }>(
    "getWordTopRankApi",
    address`/wordHomepage/topRank?lang=${lang}`,
    { "products?": sections },
    { lang },
  );

/** Counts one download of the book. */
export const addDownloadTimes = (bookCode: string, userID: string | null) =>
  request<null>(
    "addDownloadTimes",
    {
      method: "GET",
      path: address`/api/app/book/download/${bookCode}?member_uid=${String(userID)}`,
    },
    { bookCode, userID },
  );

/** What fills one of the book's two tables, as SQL. */
export const getWordBookScript = (
  bookCode: string,
  table: "words" | "tests",
  options?: Parameters<typeof textFile>[1],
) =>
  textFile(
    address`/storage/books/json/${bookCode}/main_book_${bookCode}_${table}_1000.sql`,
    options,
  );
