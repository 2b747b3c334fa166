import { createHash } from "node:crypto";
import type { Language, Word } from "./languages";
import { spoken } from "./markup";
import { thaiPhonemes } from "./thaiPhonemes";

export type SpokenText = {
  /** The column for the sound's address. */
  column: string;
  voice: string;
  text: string;
  /** "de/1f2e3d4c5b.mp3". It follows from voice and text, so a changed text gets a new sound. */
  file: string;
};

export function spokenTexts(word: Word, language: Language): SpokenText[] {
  return language.spoken.flatMap((part) => {
    const source = (part.reading && word[part.reading]) ?? word[part.text];
    if (!source) return [];
    const voice = part.voice ?? language.voice;
    const plain = spoken(String(source));
    const text = language.id === "th" ? thaiPhonemes(plain) : plain;
    const name = createHash("sha256").update(`${voice} ${text}`).digest("hex");
    const file = `${language.id}/${name.slice(0, 10)}.mp3`;
    return [{ column: part.sound, voice, text, file }];
  });
}
