import { createHash } from "node:crypto";
import { files } from "./files";

export type Speaker = "man" | "woman" | "narrator";

/** What a recording says: `exams/record.ts` has it spoken. */
export type Spoken = [who: Speaker, text: string][];

/** A part of a script that learners read after the question. */
export type Line = [who: Speaker, text: string, chinese: string];

/** A recording goes by its words, so that none is kept that says something else. */
export const recordingName = (spoken: Spoken) =>
  `exams/${createHash("sha256").update(JSON.stringify(spoken)).digest("hex").slice(0, 12)}`;

export const recorded = (spoken: Spoken) => ({
  audio_url: files.sound(recordingName(spoken)),
  spoken,
});

export const speechOf = (lines: Line[]): Spoken =>
  lines.map(([who, text]) => [who, text]);

export function languageOf(text: string): "en" | "ja" | "ko" {
  if (/[ㄱ-ㆎ가-힣]/.test(text)) return "ko";
  return /[ぁ-んァ-ヶ]/.test(text) ? "ja" : "en";
}

/** How a recording counts its options. */
const numbers = {
  en: ["(A)", "(B)", "(C)", "(D)"],
  ja: ["《一-いち》、", "《二-に》、", "《三-さん》、", "《四-よん》、"],
  ko: ["일 번.", "이 번.", "삼 번.", "사 번."],
};

export const spokenOptions = (voice: Speaker, options: string[]): Spoken =>
  options.map((text, index) => [voice, `${numbers[languageOf(text)][index]} ${text}`]);
