import { languageOf, type Speaker } from "../../recording/spoken";
import type { Line } from "./speech";

const paragraph = (text: string) => `<p>${withReadings(text)}</p>`;

/** Pages of HTML are shown as they are, so readings above the text are written out. */
const withReadings = (text: string) =>
  text.replace(/《([^《》-]+)-([^《》]+)》/g, "<ruby>$1<rt>$2</rt></ruby>");

export const paragraphs = (texts: string[]) => texts.map(paragraph).join("");

/** Each line of the text becomes a paragraph. */
export const page = (text: string) => paragraphs(text.split("\n"));

type Names = Partial<Record<Speaker, string>>;

const names: Record<"en" | "ja" | "ko", Names> = {
  en: { man: "M: ", woman: "W: " },
  ja: { man: "男：", woman: "女：" },
  ko: { man: "남자: ", woman: "여자: " },
};
const chineseNames: Names = { man: "男：", woman: "女：" };

export const script = (lines: Line[]) =>
  paragraphs(lines.map(([who, text]) => (names[languageOf(text)][who] ?? "") + text));

export const chineseScript = (lines: Line[]) =>
  paragraphs(lines.map(([who, , chinese]) => (chineseNames[who] ?? "") + chinese));
