import { languageNames } from "@/data/languageCodes";
import type { WordSide } from "./MyWordCard";

/** A tap on a word shows its next side. By the id of their option. */
export const displayModes: WordSide[][] = [
  ["enTitle", "chTitle"],
  ["chTitle", "enTitle"],
];

const alphabets: Record<string, [first: string, last: string]> = {
  [languageNames[6]]: ["あ", "を"],
  [languageNames[7]]: ["ㄱ", "ㅢ"],
};

const optionsOf = (titles: string[]) => titles.map((title, id) => ({ id, title }));

/** `language` is the Chinese name; its first letter stands for it. */
export function displayOptions(language: string) {
  const sign = language[0];
  return optionsOf([`${sign}-中`, `中-${sign}`]);
}

export function sortOptions(language: string) {
  const [first, last] = alphabets[language] ?? ["A", "Z"];
  return optionsOf([`${first}-${last}`, `${last}-${first}`, "時間", "隨機"]);
}
