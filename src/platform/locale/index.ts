import { getLocales } from "expo-localization";

/** The language that the learner prefers on this device, as a code like "ja". */
export const preferredLanguage = (): string | null =>
  getLocales()[0]?.languageCode ?? null;
