import { langTypes } from "./languages";
import type { LanguageName } from "./languages";
import type { TextKey, TextTable } from "./texts/types";
import { zhTw } from "./texts/zhTw";

/** The default is always there; the others come when they are chosen. */
const langsObj: Record<LanguageName, () => Promise<TextTable>> = {
  [langTypes.ZH_TW]: async () => zhTw,
  [langTypes.ZH_CN]: async () => (await import("./texts/zhCn")).zhCn,
  [langTypes.EN_US]: async () => (await import("./texts/enUs")).enUs,
  [langTypes.JA]: async () => (await import("./texts/ja")).ja,
  [langTypes.KO]: async () => (await import("./texts/ko")).ko,
  [langTypes.VI]: async () => (await import("./texts/vi")).vi,
};

/**
 * The texts of the language in force, by key. One object for the whole run: whoever holds it sees a
 * change of language.
 */
export const translations: Record<TextKey, string> = { ...zhTw };

let latest: LanguageName = langTypes.ZH_TW;

/**
 * Puts a language into force. Answers false when another one was chosen while this one was loading.
 * A key that the language lacks keeps its Traditional Chinese text; an empty text stays empty.
 */
export async function activateLanguage(name: LanguageName): Promise<boolean> {
  latest = name;
  const texts = await langsObj[name]();
  if (latest !== name) return false;
  Object.assign(translations, zhTw, texts);
  return true;
}

/** Puts values into a text: "{0}" takes the first. */
export function formatText(template: string, ...values: (string | number)[]): string {
  return template.replace(/\{(\d+)\}/g, (mark, index) =>
    String(values[Number(index)] ?? mark),
  );
}
