import type { Film } from "../recording/film";

/** How the letters of a language sound. */
export type Guide = {
  /** Names its pictures and its videos. */
  id: string;
  language: string;
  /** The number that the app knows the language by. */
  languageId: string;
  sheets: Sheet[];
};

export type Sheet = { sheet: string; sets: LetterSet[]; film?: Film };

export type LetterSet = { title: string; letters: Letter[] };

export type Letter = [
  letter: string,
  /** In the signs that its learners know. */
  pronounce: string,
  /** What the voice reads. */
  read: string,
];
