import { createHash } from "node:crypto";

/** The voice for letters also reads the words of the word books. */
export type Speaker = "man" | "woman" | "narrator" | "letters";

/** What a recording says: `recordAll` has it spoken. */
export type Spoken = [who: Speaker, text: string][];

/** A recording is named after its words, so that a changed text gets a new one. */
export const fileNameOf = (spoken: Spoken) =>
  createHash("sha256").update(JSON.stringify(spoken)).digest("hex").slice(0, 12);

export function languageOf(text: string): "en" | "ja" | "ko" {
  if (/[ㄱ-ㆎ가-힣]/.test(text)) return "ko";
  return /[ぁ-んァ-ヶ]/.test(text) ? "ja" : "en";
}
