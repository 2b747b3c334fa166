import type { DecoratedWord } from "@/data/words/DecoratedWord";

/** Korean words have one voice, the others may have several. */
export const wordAudio = (word: DecoratedWord) =>
  word.languageCode === 7 ? word.word_url : word.word_url_1;
