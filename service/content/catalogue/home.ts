/*
 * Builds the rows of the app's start pages: banners, pop-up advertisements, videos, notices and
 * ordered book lists. Most of the functions take `Addresses` and turn short names into image or
 * video addresses through `picture` and `video`, while `kivHomePage` holds nothing but book codes
 * and is a plain constant. Both helpers are destructured and called without their object, so they
 * must not depend on `this`. Nothing is shared or cached; each call returns new rows, and the
 * dates in `notices` are worked out at that moment, not on import.
 */
import { day } from "../day";
import type { Addresses } from "./addresses";
import type {
  BannerRow,
  HomepageBannerRow,
  KivHomePageRow,
  NotifyRow,
  PopupAdRow,
  VideoRow,
  WordHomePageRow,
} from "./tables";

export const totalMembers = 128_400;

/**
 * `position` starts again at 1 in each area: 1 to 3 in "main", 1 to 2 in "home" and in "download".
 * `destination` and `banner_url` belong together, so "word_book" goes with a code such as WEN01
 * and "kiv_book" with a KIVTEST code; change one and the other must follow.
 */
export const banners = ({ picture }: Addresses): BannerRow[] => [
  {
    area: "main",
    active: 1,
    position: 1,
    banner_img_url: picture("banners/wave"),
    destination: "word_book",
    banner_url: "WEN01",
    time_gap: 6,
  },
  {
    area: "main",
    active: 1,
    position: 2,
    banner_img_url: picture("banners/japanese"),
    destination: "word_book",
    banner_url: "WJA01",
    time_gap: 6,
  },
  {
    area: "main",
    active: 1,
    position: 3,
    banner_img_url: picture("banners/listening"),
    destination: "kiv_book",
    banner_url: "KIVTEST000001",
    time_gap: 6,
  },
  {
    area: "home",
    active: 1,
    position: 1,
    banner_img_url: picture("banners/kiv-rhythm"),
    destination: "kiv_book",
    banner_url: "KIVTEST000001",
    wording: "掃一下書頁，馬上聽到錄音",
    time_gap: 6,
  },
  {
    area: "home",
    active: 1,
    position: 2,
    banner_img_url: picture("banners/kiv-kana"),
    destination: "kiv_book",
    banner_url: "KIVTEST000002",
    wording: "五十音，先聽再寫",
    time_gap: 6,
  },
  {
    area: "download",
    active: 1,
    position: 1,
    banner_img_url: picture("banners/download"),
    destination: "",
    banner_url: "",
    time_gap: 6,
  },
  {
    area: "download",
    active: 1,
    position: 2,
    banner_img_url: picture("banners/download-sentence"),
    destination: "",
    banner_url: "",
    time_gap: 6,
  },
];

/**
 * Here `banner_url` is a full web address, not a book code as in `banners`, and the row has no
 * `destination` to tell the two apart.
 */
export const homepageBanners = ({ picture }: Addresses): HomepageBannerRow[] => [
  {
    area: "homepage",
    active: 1,
    position: 1,
    banner_img_url: picture("banners/wave"),
    banner_url: "https://www.example.org/kotonami",
  },
];

/** Ids are never used again: the app counts by them how often an advertisement appeared. */
export const popupAds = ({ picture }: Addresses): PopupAdRow[] => [
  {
    id: 1,
    type: "home",
    active: 1,
    image_url: picture("ads/new-words"),
    destination: "word_book",
    params: "WEN01",
  },
  {
    id: 2,
    type: "home",
    active: 1,
    image_url: picture("ads/study-method"),
    destination: "word_study_method",
  },
  {
    id: 3,
    type: "kiv",
    active: 1,
    image_url: picture("ads/player"),
    destination: "word_book",
    params: "WEN01",
  },
];

/**
 * Two clips, each placed in two locations, give four rows. The shared fields are written once and
 * spread into both, so a new title or cover reaches both places.
 */
export const videos = ({ picture, video }: Addresses): VideoRow[] => {
  // "study-method" is also a key of `videoCaptions` in promotions.ts; a renamed clip needs its
  // caption renamed too.
  const method = {
    video_title: "單字怎麼背才不會忘？",
    video_text: "三次複習，抓住快要溜走的記憶",
    video_url: video("study-method"),
    video_cover_image: picture("stills/study-method"),
    playtime: 24,
  };
  const rhythm = {
    video_title: "聽見英文的節奏",
    video_text: "重音對了，句子就聽得懂",
    video_url: video("KIVTEST000001"),
    video_cover_image: picture("stills/KIVTEST000001"),
    playtime: 24,
  };
  // `position` counts within a location, not through the list. The "word" rows end at a book and
  // so carry a `book_code`; the "homepage" rows end with "back" or "navigate_kiv" and have none.
  return [
    {
      ...method,
      location: "word",
      position: 1,
      finish_type: "word_book_detail",
      book_code: "WEN01",
    },
    {
      ...rhythm,
      location: "word",
      position: 2,
      finish_type: "kiv_book",
      book_code: "KIVTEST000001",
    },
    { ...method, location: "homepage", position: 1, finish_type: "back" },
    { ...rhythm, location: "homepage", position: 2, finish_type: "navigate_kiv" },
  ];
};

/** Events run around the day the content is built, so that there is always one to see. */
export function notices({ picture }: Addresses): NotifyRow[] {
  // The same two offsets, -7 and 60, are written once with slashes and once with hyphens, so both
  // pairs must change together. `as const` keeps `type` as "promote" and `active` as 1; widened to
  // string and number, the spread rows would no longer fit `NotifyRow`.
  const running = {
    type: "promote",
    active: 1,
    promote_sdate: day(-7, "/"),
    promote_edate: day(60, "/"),
    start_date: day(-7, "-"),
    end_date: day(60, "-"),
  } as const;
  // The order sets the ids below: the first code gets 101, WJA01 at index 5 gets 106. A code
  // inserted in the middle shifts the id of each one after it.
  const newBooks = ["KIVTEST000012", "KIVTEST000001", "CEN01", "XEN01", "WEN01", "WJA01"];

  // Events use ids from 1 and new books from 101, so the events can grow to 100 before the two
  // meet. In `url`, types "1" to "3" hold a web address, "4" and "5" a book code.
  return [
    {
      ...running,
      id: 1,
      notify_type: "1",
      icon_text: "線上講座",
      title: "怎麼挑一本適合自己的單字書",
      url: "https://www.example.org/kotonami/talk",
      image_url: picture("banners/listening"),
    },
    {
      ...running,
      id: 2,
      notify_type: "2",
      icon_text: "七天挑戰",
      title: "七天早餐會話：一天一句，說給自己聽",
      url: "https://www.example.org/kotonami/seven-days",
      image_url: picture("events/seven-days"),
    },
    {
      ...running,
      id: 3,
      notify_type: "3",
      icon_text: "學習方法",
      title: "一天十分鐘，單字不再忘",
      html:
        "<h2>讓時間站在你這邊</h2>" +
        "<p>剛記住的單字，一天之後往往忘掉一大半。這不是你不用功，而是記憶本來的樣子。</p>" +
        "<p>在快要忘記的時候複習一次，記憶就會延長許多。隔一天、隔三天、隔一週，三次短短的複習，勝過一個晚上念到睡著。</p>",
      url: "https://www.example.org/kotonami/method",
      image_url: picture("promotions/wide/listening"),
    },
    {
      ...running,
      id: 4,
      notify_type: "5",
      icon_text: "有聲新書",
      title: "《聽見英文的節奏》有聲書上架",
      url: "KIVTEST000001",
      image_url: picture("discs/KIVTEST000001"),
    },
    {
      ...running,
      id: 5,
      notify_type: "4",
      icon_text: "新書推薦",
      title: "從家裡到公司，英文單字每天用得到",
      url: "WEN01",
      image_url: picture("covers/WEN01"),
    },
    ...newBooks.map((book_code, index) => ({
      id: 101 + index,
      type: "newBook" as const,
      active: 1 as const,
      book_code,
    })),
  ];
}

/**
 * The position also names the picture: 2 leads to "study-method/2". Width and height are stated,
 * not measured, so pictures of another size need new numbers here.
 */
export const wordHomePage = ({ picture }: Addresses): WordHomePageRow[] =>
  [1, 2, 3].map((position) => ({
    location: "study_method",
    position,
    image_url: picture(`study-method/${position}`),
    image_width: 1125,
    image_height: 1200,
  }));

/**
 * Positions are counted per area, and a book may stand in several: KIVTEST000001 is first in
 * "voice_list", second in "cd_list" and first in "video_list".
 */
export const kivHomePage: KivHomePageRow[] = [
  { area: "voice_list", position: 1, book_code: "KIVTEST000001" },
  { area: "voice_list", position: 2, book_code: "KIVTEST000002" },
  { area: "voice_list", position: 3, book_code: "KIVTEST000004" },
  { area: "voice_list", position: 4, book_code: "KIVTEST000005" },
  { area: "voice_list", position: 5, book_code: "KIVTEST000003" },
  { area: "cd_list", position: 1, book_code: "KIVTEST000002" },
  { area: "cd_list", position: 2, book_code: "KIVTEST000001" },
  { area: "cd_list", position: 3, book_code: "KIVTEST000003" },
  { area: "cd_list", position: 4, book_code: "KIVTEST000009" },
  { area: "cd_list", position: 5, book_code: "KIVTEST000007" },
  { area: "cd_list", position: 6, book_code: "KIVTEST000010" },
  { area: "video_list", position: 1, book_code: "KIVTEST000001" },
  { area: "video_list", position: 2, book_code: "KIVTEST000006" },
  { area: "video_list", position: 3, book_code: "KIVTEST000009" },
];
