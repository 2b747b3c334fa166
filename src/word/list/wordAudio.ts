import { languageCodes } from "@/data/languageCodes";
import type { DecoratedWord } from "@/data/words/DecoratedWord";

/** Korean words have one voice, the others may have several. */
export const wordAudio = (word: DecoratedWord) =>
  word.languageCode === languageCodes.LANGUAGE_CODE_KOREA
    ? word.word_url
    : word.word_url_1;
