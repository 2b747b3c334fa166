import { langTypes } from "./languages";
import type { LanguageName } from "./languages";
import { enUs } from "./texts/enUs";
import { ja } from "./texts/ja";
import { ko } from "./texts/ko";
import type { TextKey, TextTable } from "./texts/types";
import { vi } from "./texts/vi";
import { zhCn } from "./texts/zhCn";
import { zhTw } from "./texts/zhTw";

const langsObj: Record<LanguageName, TextTable> = {
  [langTypes.ZH_TW]: zhTw,
  [langTypes.ZH_CN]: zhCn,
  [langTypes.EN_US]: enUs,
  [langTypes.JA]: ja,
  [langTypes.KO]: ko,
  [langTypes.VI]: vi,
};

/**
 * The texts of the language in force, by key. One object for the whole run: whoever holds it sees a
 * change of language.
 */
export const translations: Record<TextKey, string> = { ...zhTw };

/** A key that the language lacks keeps its Traditional Chinese text; an empty text stays empty. */
export function activateLanguage(name: LanguageName): void {
  Object.assign(translations, zhTw, langsObj[name]);
}

/** Puts values into a text: "{0}" takes the first. */
export function formatText(template: string, ...values: (string | number)[]): string {
  return template.replace(/\{(\d+)\}/g, (mark, index) =>
    String(values[Number(index)] ?? mark),
  );
}
