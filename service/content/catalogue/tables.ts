/** Rows of the content database as its sources write them. `schema.sql` says what each column means. */

export type Area = "word" | "exam" | "kiv" | "conversation";

/**
 * The numbers jump from 1 to 6, so a position in a list cannot replace them. `as const` keeps each
 * number as its own literal type.
 */
export const studyLanguages = {
  英文: 1,
  日語: 6,
  韓語: 7,
  西文: 8,
  法語: 9,
  德語: 10,
  泰語: 11,
  越語: 12,
  中文: 13,
  俄語: 14,
} as const;
/**
 * Taken from the keys above, so a language added there joins this type, and `languageNames` in
 * translations.ts stops compiling until it is named.
 */
export type StudyLanguage = keyof typeof studyLanguages;

export type BookRow = {
  id: number;
  code: string;
  area: Area;
  visible: 0 | 1;
  slogan: string;
  title?: string;
  author: string;
  publisher: string;
  page?: string;
  description: string;
  html_content: string;
  public_date: string;
  /**
   * The type does not tie this number to `language_name`; the pair has to agree with
   * `studyLanguages`, for example 6 with 日語.
   */
  language_code: number;
  language_name: StudyLanguage;
  image_url: string;
  voice?: 0 | 1;
  voice_url?: string;
  voice_img_url?: string;
  voice_download_times: number;
  video?: 0 | 1;
  video_url?: string;
  video_img_url?: string;
  video_download_times?: number;
  playtime?: number;
  sub_title_a?: string;
  sub_title_b?: string;
  sub_title_c?: string;
  visibleQRC?: 0 | 1;
  wordIsForExam?: 0 | 1;
  lastUpdateTimeWordBook?: string;
  lastUpdateTimeTest?: string;
  lastUpdateTimeVoice_A?: string;
  lastUpdateTimeVoice_B?: string;
  lastUpdateTimeVoice_C?: string;
};

export type PopupAdRow = {
  id: number;
  type: "home" | "kiv";
  active: 0 | 1;
  image_url: string;
  destination:
    "word_book" | "kiv_book" | "ad_url" | "word_new_arrival" | "word_study_method";
  /**
   * Holds the book code when `destination` is "word_book"; the "word_study_method" row in home.ts
   * goes without it.
   */
  params?: string;
};

export type BannerRow = {
  area: "main" | "home" | "download";
  active: 0 | 1;
  position: number;
  banner_img_url: string;
  destination: "" | "word_book" | "kiv_book" | "ad_url" | "promote";
  /**
   * Read together with `destination`: for "word_book" and "kiv_book" it holds a book code, not an
   * address.
   */
  banner_url: string;
  wording?: string;
  time_gap: number;
};

export type HomepageBannerRow = {
  area: "homepage";
  active: 0 | 1;
  position: number;
  banner_img_url: string;
  banner_url: string;
};

export type VideoRow = {
  location: "word" | "homepage";
  position: number;
  video_title: string;
  video_text: string;
  video_url: string;
  video_cover_image: string;
  playtime: number;
  finish_type: "" | "back" | "navigate_kiv" | "word_book_detail" | "kiv_book" | "url";
  finish_value?: string;
  book_code?: string;
};

/**
 * One shape serves both kinds of row, so just `id`, `type` and `active` are required. The
 * "newBook" rows in home.ts add no more than `book_code`, while the "promote" rows fill in dates,
 * texts and links.
 */
export type NotifyRow = {
  id: number;
  type: "promote" | "newBook";
  active: 0 | 1;
  promote_sdate?: string;
  promote_edate?: string;
  notify_type?: "1" | "2" | "3" | "4" | "5";
  icon_text?: string;
  title?: string;
  start_date?: string;
  end_date?: string;
  url?: string;
  html?: string;
  image_url?: string;
  book_code?: string;
};

export type WordHomePageRow = {
  location: "study_method";
  position: number;
  image_url: string;
  image_width: number;
  image_height: number;
};

export type KivHomePageRow = {
  area: "voice_list" | "cd_list" | "video_list";
  position: number;
  book_code: string;
};
