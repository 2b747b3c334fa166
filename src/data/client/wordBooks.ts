import type { LangKey } from "@/i18n/languages";
import type {
  AreaHomeData,
  HeaderBanner,
  ProductSection,
  TopicContent,
} from "../catalogue";
import { address } from "./exchange";
import { get } from "./request";

export type WordHomeData = AreaHomeData & { newArrival?: TopicContent };

export const getWordHome = ({ lang }: { lang: LangKey }) =>
  get<WordHomeData>("getWordHome", address`/wordHomepage?lang=${lang}`, { lang });

export const getWordBannersApi = ({ lang }: { lang: LangKey }) =>
  get<HeaderBanner[]>("getWordBannersApi", address`/wordHomepage/banner?lang=${lang}`, {
    lang,
  });

export const getWordTopRankApi = ({ lang }: { lang: LangKey }) =>
  get<{ products: ProductSection[] }>(
    "getWordTopRankApi",
    address`/wordHomepage/topRank?lang=${lang}`,
    { lang },
  );

/** Counts one download of the book. */
export const addDownloadTimes = (bookCode: string, userID: string | null) =>
  get<null>(
    "addDownloadTimes",
    address`/book/download/${bookCode}?member_uid=${String(userID)}`,
    { bookCode, userID },
  );
