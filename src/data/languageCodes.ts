/** The study languages, as `books.language_code` numbers them. Any other has no word layout. */
export const languageCodes = {
  LANGUAGE_CODE_ENGLISH: 1,
  LANGUAGE_CODE_JAPAN: 6,
  LANGUAGE_CODE_KOREA: 7,
  LANGUAGE_CODE_SPANISH: 8,
  LANGUAGE_CODE_FRENCH: 9,
  LANGUAGE_CODE_GERMAN: 10,
  LANGUAGE_CODE_THAI: 11,
  LANGUAGE_CODE_VIETNAMESE: 12,
  LANGUAGE_CODE_CHINESE: 13,
  LANGUAGE_CODE_RUSSIAN: 14,
} as const;

export type LanguageCode = (typeof languageCodes)[keyof typeof languageCodes];

export function isLanguageCode(code: unknown): code is LanguageCode {
  return Object.values(languageCodes).includes(code as LanguageCode);
}

/** Under these names the content database files its books (`books.language_name`). */
export const languageNames: Record<LanguageCode, string> = {
  1: "英文",
  6: "日語",
  7: "韓語",
  8: "西文",
  9: "法語",
  10: "德語",
  11: "泰語",
  12: "越語",
  13: "中文",
  14: "俄語",
};

/** By language code, as browsers and screen readers know the languages. */
export const languageTags: Partial<Record<number | "", string>> = {
  1: "en",
  6: "ja",
  7: "ko",
  8: "es",
  9: "fr",
  10: "de",
  11: "th",
  12: "vi",
  13: "zh-TW",
  14: "ru",
};

/** By the name that the content database files a language under. */
export function languageTagOf(name: string): string | undefined {
  const [code] = Object.entries(languageNames).find(([, each]) => each === name) ?? [];
  return languageTags[Number(code)];
}

/** Stands for all study languages but the ten. */
export const otherLanguages = "小語系";
