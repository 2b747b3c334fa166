import type { Row } from "./script";

/** A word as the sources write it, its columns by name. */
export type Word = Readonly<Row>;

/**
 * The columns of a text that is spoken: the text, the address of its sound, and what the voice
 * reads instead, if it can't read the text.
 */
export type Spoken = { text: string; sound: string; reading?: string; voice?: string };

/** Which columns say what in the books of one study language. */
export type Language = {
  /** Names the folder of its sounds. */
  id: string;
  /** A voice of espeak-ng. */
  voice: string;
  meaning: (word: Word) => string;
  /** The word's part of speech: wrong answers are of the same one. */
  kind: (word: Word) => string;
  phonetic: string;
  /** The columns of the example sentences. */
  sentences: string[];
  /** The column with the address of the word's own sound. */
  wordSound: string;
  spoken: Spoken[];
};

const places = [1, 2, 3];

const commonKinds = [
  "noun",
  "pronoun",
  "verb",
  "adverb",
  "adj",
  "perp",
  "conj",
  "interjection",
  "aux",
  "c_ph",
  "article",
];

const koreanKinds = [
  "noun",
  "verb",
  "adj",
  "adverb",
  "interjection",
  "kuan_hsing",
  "pronoun",
  "yi_fu",
  "particle",
  "kuan_yung",
  "dependence_noun",
  "chieh_wei",
  "numeral",
  "article",
  "dai_guan",
  "dong_xing",
  "ming_fu",
  "ming_shu",
  "fu_ming",
  "guan_ming",
];

/** Authors write the most usual part of speech first, so the order of the fields counts. */
function firstKind(word: Word, kinds: string[]): string {
  const kind = Object.keys(word).find((column) => kinds.includes(column));
  if (!kind) throw new Error(`"${word.word}" has no part of speech`);
  return kind;
}

const common = {
  meaning: (word) => String(word.view_chinese_word ?? word.chinese_word),
  kind: (word) => firstKind(word, commonKinds),
  phonetic: "phonetic",
  sentences: places.map((place) => `e_sentence_${place}`),
  wordSound: "word_url_1",
  spoken: [
    { text: "word", sound: "word_url_1", reading: "word_reading" },
    ...places.map((place) => ({
      text: `e_sentence_${place}`,
      sound: `e_sentence_url_${place}`,
      reading: `sentence_reading_${place}`,
    })),
    ...places.map((place) => ({
      text: `phrase_e_sentence_${place}`,
      sound: `phrase_e_sentence_url_${place}`,
      reading: `phrase_sentence_reading_${place}`,
    })),
  ],
} satisfies Omit<Language, "id" | "voice">;

/** These voices cannot read the script of their language, but can read its phonetics. */
function readFromPhonetics(language: Language): Language {
  const spoken = language.spoken.map((part) =>
    part.text === "word" ? { ...part, text: language.phonetic } : part,
  );
  return { ...language, spoken };
}

export const languages = {
  english: {
    ...common,
    id: "en",
    voice: "en-us",
    phonetic: "phonetic_kk",
    spoken: [...common.spoken, { text: "word", sound: "word_url_2", voice: "en-gb" }],
  },
  japanese: readFromPhonetics({
    id: "ja",
    voice: "ja",
    meaning: (word) => String(word.word_mean_1),
    kind: (word) => String(word.word_mean_1_pos_1).replace(/^[自他]動$/, "動"),
    phonetic: "phonetic",
    sentences: places.map((place) => `j_sentence_${place}`),
    wordSound: "word_url_1",
    spoken: [
      { text: "word", sound: "word_url_1", reading: "word_reading" },
      ...places.map((place) => ({
        text: `j_sentence_${place}`,
        sound: `j_sentence_url_${place}`,
        reading: `sentence_reading_${place}`,
      })),
    ],
  }),
  korean: {
    id: "ko",
    voice: "ko",
    meaning: (word) => String(word[firstKind(word, koreanKinds)]),
    kind: (word) => firstKind(word, koreanKinds),
    phonetic: "phonetic",
    sentences: places.map((place) => `k_sentence_${place}`),
    wordSound: "word_url",
    spoken: [
      { text: "word", sound: "word_url" },
      ...places.map((place) => ({
        text: `k_sentence_${place}`,
        sound: `k_sentence_url_${place}`,
      })),
      { text: "related_word", sound: "related_audio" },
    ],
  },
  spanish: { ...common, id: "es", voice: "es" },
  french: { ...common, id: "fr", voice: "fr-fr" },
  german: { ...common, id: "de", voice: "de" },
  thai: readFromPhonetics({ ...common, id: "th", voice: "th" }),
  vietnamese: { ...common, id: "vi", voice: "vi" },
  chinese: readFromPhonetics({ ...common, id: "zh", voice: "cmn-latn-pinyin" }),
  russian: { ...common, id: "ru", voice: "ru" },
} satisfies Record<string, Language>;
