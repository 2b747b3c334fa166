import { _filterJpWord } from "@/data/textTools";

/** A sentence without its marks. */
export const plainText = (sentence: string) =>
  _filterJpWord(sentence).replace(/[{}〔〕<>|]/g, "");
