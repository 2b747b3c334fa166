import {
  fileNameOf,
  languageOf,
  type Speaker,
  type Spoken,
} from "../../recording/spoken";
import { files } from "./files";

/** A part of a script that learners read after the question. */
export type Line = [who: Speaker, text: string, chinese: string];

export const recorded = (spoken: Spoken) => ({
  audio_url: files.sound(`exams/${fileNameOf(spoken)}`),
  spoken,
});

export const speechOf = (lines: Line[]): Spoken =>
  lines.map(([who, text]) => [who, text]);

/** How a recording counts its options. */
const numbers = {
  en: ["(A)", "(B)", "(C)", "(D)"],
  ja: ["《一-いち》、", "《二-に》、", "《三-さん》、", "《四-よん》、"],
  ko: ["일 번.", "이 번.", "삼 번.", "사 번."],
};

export const spokenOptions = (voice: Speaker, options: string[]): Spoken =>
  options.map((text, index) => [voice, `${numbers[languageOf(text)][index]} ${text}`]);
