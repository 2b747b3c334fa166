import { addressesAt } from "../catalogue/addresses";
import {
  bookRows,
  books,
  tags,
  wordBookTags,
  type WordBookDates,
} from "../catalogue/books";
import * as home from "../catalogue/home";
import { studyLanguages } from "../catalogue/tables";
import { dailyWords } from "./dailyWords";
import type { Content, Row } from "./write";

/** All that the content database holds. */
export function servedContent(
  origin: string,
  datesOf: (code: string) => WordBookDates,
): Content {
  const addresses = addressesAt(origin);
  return {
    books: bookRows(addresses, datesOf),
    book_class_language: Object.entries(studyLanguages).map(([language, id]) => ({
      id,
      language,
    })),
    book_to_tag: books.flatMap((book) =>
      book.tags.map((tag) => ({
        book_code: book.code,
        tag_code: `t${tags.indexOf(tag) + 1}`,
        tag_name: tag,
      })),
    ),
    word_book_tag: wordBookTags.map((type_name) => ({ type_name })),
    home_page: [{ total_member: home.totalMembers }],
    daily_words: dailyWords(origin),
    homepage_popup_ad: home.popupAds(addresses),
    banner: home.banners(addresses),
    homepage_banner: home.homepageBanners(addresses),
    homepage_video_ad_list: home.videos(addresses),
    notify: home.notices(addresses),
    word_home_page: home.wordHomePage(addresses),
    kiv_home_page: home.kivHomePage,
  };
}

const releaseDay = "2026-12-15";

/** The older copy that a newly installed app starts with. */
export function shippedContent(content: Content): Content {
  const later = new Set(
    books.filter((book) => book.published > releaseDay).map((book) => book.code),
  );
  const isOld = (row: Row) => !later.has(String(row.book_code ?? row.code));
  const shipped = Object.fromEntries(
    Object.entries(content).map(([table, rows]) => [table, rows.filter(isOld)]),
  );
  return {
    ...shipped,
    books: shipped.books.map((book) => ({
      ...book,
      lastUpdateTimeWordBook: book.lastUpdateTimeWordBook && `${releaseDay} 09:00:00`,
      lastUpdateTimeTest: book.lastUpdateTimeTest && `${releaseDay} 09:00:00`,
    })),
  };
}
