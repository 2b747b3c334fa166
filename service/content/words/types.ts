/**
 * A word book as its authors write it. The fields of a word are the columns of the book's
 * word table; a word fills those that it needs. Codes, places in the level, sounds and
 * questions are made by the build.
 *
 * Marks in texts: {…} is the studied word, <…> is boxed, "|" breaks the line; Japanese also
 * has 《食-た》 for kana above kanji.
 *
 * The first sentence with exactly one {…} becomes a question with a gap there. Its wrong
 * choices come from the other levels, so a sentence should say enough for the word to be
 * the only one of the book that fits.
 */
export type WordBookSource<Word extends BaseWord = CommonWord> = {
  /** The book's code, "WDE01". */
  code: string;
  levels: { name: string; words: Word[] }[];
};

type Place = 1 | 2 | 3;
type Texts<Column extends string> = { [Name in Column]?: string };

export type BaseWord = { word: string } & Ratings;

type Ratings = {
  /** How often exams ask for the word, 1 to 5 stars. */
  test_rate?: number;
  /** How useful the word is from day to day, 1 to 5 stars. */
  applicable_rate?: number;
  applicable_level?: string;
};

/**
 * What the voice reads in place of a text that it cannot read or would misread: pinyin with
 * tone numbers for Chinese ("ni3 hao3"), kana as spoken for Japanese ("わたしわ いきます").
 * These fields are not columns; they never reach the app.
 */
type Readings = Texts<
  "word_reading" | `sentence_reading_${Place}` | `phrase_sentence_reading_${Place}`
>;

/** Everything that English and the seven languages of `CommonWord` share. */
type SharedColumns =
  | "chinese_word"
  | "view_chinese_word"
  // The meaning in each part of speech; "perp" is a preposition, "c_ph" a common phrase.
  | "noun"
  | "pronoun"
  | "verb"
  | "adverb"
  | "adj"
  | "perp"
  | "conj"
  | "interjection"
  | "aux"
  | "c_ph"
  | "article"
  // An example in the studied language (e) and in Chinese (c).
  | `${"e" | "c"}_sentence_${Place}`
  | "tear_down"
  | `phrase_${Place}`
  | `phrase_${"e" | "c"}_sentence_${Place}`
  | "synonyms"
  | "antonyms"
  | "derivatives"
  | "learning_focus"
  | "memory_method"
  | `supplement_${Place}`
  | "sentence_phrase"
  | "english_explanation"
  | "use_point";

/** Spanish, French, German, Thai, Vietnamese, Chinese, Russian. */
export type CommonWord = BaseWord & Readings & Texts<SharedColumns | "phonetic">;

export type EnglishWord = BaseWord & Texts<SharedColumns | "phonetic_kk" | "phonetic_uk">;

export type JapaneseWord = BaseWord &
  Readings &
  Texts<
    | "phonetic"
    | `word_mean_${1 | 2}`
    | `word_mean_${1 | 2}_pos_${1 | 2 | 3 | 4 | 5 | 6 | 7}`
    | `${"j" | "c"}_sentence_${Place}`
    // Related words: the word (j), its parts of speech, its meaning (c).
    | `${"j" | "c"}_${"synonyms" | "antonyms" | "antonyms_2" | "near_synonyms" | "derivative"}`
    | `${"synonyms" | "near_synonyms" | "derivative"}_pos_${1 | 2 | 3 | 4}`
    | `antonyms_pos_${1 | 2 | 3 | 4 | 5 | 6}`
    | `antonyms_pos_${1 | 2 | 3 | 4 | 5 | 6}_2`
    // Expressions worth knowing; the first one may have two meanings.
    | `j_learning_focus_${Place}`
    | `learning_focus_1_pos_${1 | 2 | 3 | 4 | 5}_${1 | 2}`
    | `c_learning_focus_1_${1 | 2}`
    | `learning_focus_${2 | 3}_pos_${1 | 2 | 3 | 4 | 5}`
    | `c_learning_focus_${2 | 3}`
    | "learning_focus"
    | "memory_method"
    | `supplement_${Place}`
    | `verb_conjugation_${VerbForm}_form`
    | "confusing"
  >;

/** て, た, negative, potential, volitional, conditional, passive, causative, causative-passive. */
type VerbForm = "te" | "ta" | "fou" | "ke" | "yi" | "taio" | "shou" | "shi" | "shishou";

export type KoreanWord = BaseWord &
  Texts<
    | "phonetic"
    // The meaning in each part of speech.
    | "noun"
    | "verb"
    | "adj"
    | "adverb"
    | "interjection"
    | "kuan_hsing"
    | "pronoun"
    | "yi_fu"
    | "particle"
    | "kuan_yung"
    | "dependence_noun"
    | "chieh_wei"
    | "numeral"
    | "article"
    | "dai_guan"
    | "dong_xing"
    | "ming_fu"
    | "ming_shu"
    | "fu_ming"
    | "guan_ming"
    | `${"chinese" | "loanword"}_etymology`
    | "other_expression"
    // "spelling" is the sentence in Latin letters.
    | `${"k" | "c"}_sentence_${Place}`
    | `k_sentence_spelling_${Place}`
    | `related_${"word" | "phonetic" | "pos" | "mean"}`
    | "learning_focus"
    | "memory_method"
    | `supplement_${Place}`
    | "synonyms"
    | "approximate"
    | "antonyms"
    | "derivatives"
  >;
