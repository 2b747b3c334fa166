/** The interface languages, in the order in which learners choose from them. The first is the default. */
export const langTypes = {
  ZH_TW: "繁體中文",
  ZH_CN: "简体中文",
  EN_US: "English",
  JA: "日本語",
  KO: "한국어",
  VI: "越南語",
} as const;

export type LanguageKey = keyof typeof langTypes;
/** A language goes by this name wherever it is stored or chosen. */
export type LanguageName = (typeof langTypes)[LanguageKey];
/** The language as requests to the service name it. */
export type LangKey = Lowercase<LanguageKey>;

/**
 * The languages as browsers and screen readers know them. The region TW makes browsers draw Chinese
 * characters as in Taiwan, where the Chinese texts of the books come from.
 */
export const interfaceTags: Record<LanguageName, string> = {
  繁體中文: "zh-TW",
  简体中文: "zh-CN",
  English: "en-TW",
  日本語: "ja-JP",
  한국어: "ko-TW",
  越南語: "vi-TW",
};

const languageKeys = Object.keys(langTypes) as LanguageKey[];
export const interfaceLanguages = Object.values(langTypes) as LanguageName[];

export function isLanguageName(value: unknown): value is LanguageName {
  return interfaceLanguages.includes(value as LanguageName);
}

export function langKeyOf(name: LanguageName): LangKey {
  const key = languageKeys.find((each) => langTypes[each] === name) ?? "ZH_TW";
  return key.toLowerCase() as LangKey;
}

const byDeviceLanguage: Record<string, LanguageKey> = {
  en: "EN_US",
  eng: "EN_US",
  ja: "JA",
  jpn: "JA",
  ko: "KO",
  kor: "KO",
  vi: "VI",
  vie: "VI",
};

/** Simplified Chinese is only ever chosen by hand. */
export function languageForDevice(code: string | null): LanguageName {
  return langTypes[byDeviceLanguage[code ?? ""] ?? "ZH_TW"];
}
