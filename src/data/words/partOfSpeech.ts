import type { SqlValue } from "@/platform/database";
import { isLanguageCode, languageCodes } from "../languageCodes";

/** A word with its columns by name; one from the server may lack some. */
export type WordRow = { readonly [column: string]: SqlValue | undefined };

/** From the label of a part of speech to the word's meaning in it. */
export type Meanings = Record<string, string>;

const labels = [
  ["noun", "n."],
  ["verb", "v."],
  ["adj", "adj."],
  ["adverb", "adv."],
  ["interjection", "inj."],
  ["kuan_hsing", "kh."],
  ["pronoun", "pron."],
  ["yi_fu", "yifu."],
  ["particle", "p."],
  ["kuan_yung", "ky."],
  ["dependence_noun", "dn."],
  ["chieh_wei", "cw."],
  ["aux", "aux."],
  ["c_ph", "ph."],
  ["perp", "prep."],
  ["article", "art."],
  ["conj", "conj."],
];

const koreanLabels = [
  ["noun", "名"],
  ["verb", "動"],
  ["adj", "形"],
  ["adverb", "副"],
  ["interjection", "嘆"],
  ["kuan_hsing", "冠"],
  ["pronoun", "代"],
  ["yi_fu", "依附"],
  ["particle", "助"],
  ["kuan_yung", "慣"],
  ["dependence_noun", "依名"],
  ["chieh_wei", "接"],
  ["numeral", "數"],
  ["article", "冠"],
  ["dai_guan", "代冠"],
  ["dong_xing", "動形"],
  ["ming_fu", "名副"],
  ["ming_shu", "名數"],
  ["fu_ming", "副名"],
  ["guan_ming", "冠名"],
];

/** The word's meanings in the order that its language lists them; null for an unknown language. */
export function partOfSpeech(word: WordRow, languageCode: unknown): Meanings | null {
  if (!isLanguageCode(languageCode)) return null;
  switch (languageCode) {
    case languageCodes.LANGUAGE_CODE_JAPAN:
      return partOfSpeechJp(word);
    case languageCodes.LANGUAGE_CODE_KOREA:
      return labelled(word, koreanLabels);
    default:
      return labelled(word, labels);
  }
}

/** Japanese words bring the labels of each of their two meanings with them. */
export function partOfSpeechJp(word: WordRow, meaning: 1 | 2 = 1): Meanings {
  const text = textOf(word, `word_mean_${meaning}`);
  if (!text) return {};
  const own = [1, 2, 3, 4, 5, 6, 7].map((n) =>
    textOf(word, `word_mean_${meaning}_pos_${n}`).trim(),
  );
  return Object.fromEntries(own.filter(Boolean).map((label) => [label, text.trim()]));
}

function labelled(word: WordRow, columns: string[][]): Meanings {
  const meanings: Meanings = {};
  for (const [column, label] of columns) {
    const text = textOf(word, column);
    if (text) meanings[label] = text.trim();
  }
  return meanings;
}

export function textOf(word: WordRow, column: string): string {
  const value = word[column];
  return value == null ? "" : String(value);
}
