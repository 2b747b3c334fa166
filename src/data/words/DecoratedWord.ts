import type { LanguageCode } from "../languageCodes";
import type { Memory } from "./forgettingCurve";
import type { Meanings } from "./partOfSpeech";

/**
 * A word of an installed book with the learner's progress, as lists, cards and detail pages show
 * it. Texts are in the content's markup: 《base-reading》, {…} for the word itself, "|" for a line
 * break.
 */
export type DecoratedWord = CommonWord | JapaneseWord | KoreanWord;

type Text = string | null;
type Texts<Column extends string> = { [Name in Column]: Text };
type Ordinal = 1 | 2 | 3;

type AnyWord = {
  /** The word's code within its book. */
  id: string;
  word_code: string;
  /** Its place in the order of the book, among the words that it was read with. */
  word_position: number;
  level_code: string;
  level_name: string;
  word: string;
  enTitle: string;
  chTitle: string;
  partOfSpeech: Meanings;
  /** How well it is known today, 0 to 1. */
  progress: number;
  analysis: SkillScore[];
  beViewed: boolean;
  favorite: boolean;
  viewModeIndex: number;
  cardExam: CardExam;
  /** Stars. */
  test_rate: number | null;
  applicable_rate: number | null;
  /** The book and its title: only words shown outside their own list bring them. */
  book_code?: string;
  book_name?: string;
  /** Opened from a conversation. */
  relateWordPopup?: boolean;
} & Texts<"applicable_level" | "learning_focus" | "memory_method"> &
  WordRecordColumns;

/** What the learner's record adds to a word; all null for a word without one. */
export type WordRecordColumns = Memory & {
  isView: number | null;
  isLike: number | null;
  notes: Text;
};

export type SkillScore = { title: string; score: number };

/** The true/false card of a word. */
export type CardExam = {
  /** The word's code. */
  id: string;
  enName: string;
  /** The meaning shown is the word's own. */
  path: boolean;
  /** A part of speech of the word; "" when it has none. */
  morphology: string;
  /** The word's own meaning in that part of speech. */
  ans: string;
  /** The meaning shown. */
  chName: string;
  kk: string;
};

/** English, Spanish, French, German, Thai, Vietnamese, Chinese, Russian. */
export type CommonWord = AnyWord & {
  languageCode: Exclude<LanguageCode, 6 | 7>;
  /** The labels of its parts of speech. */
  type: string;
  /** English has the two others instead. */
  phonetic?: Text;
  phonetic_kk?: Text;
  phonetic_uk?: Text;
} & Texts<
    | "word_url_1"
    | "word_url_2"
    | "chinese_word"
    | "view_chinese_word"
    | `${"e" | "c"}_sentence_${Ordinal}`
    | `e_sentence_url_${Ordinal}`
    | `phrase_${Ordinal}`
    | `phrase_${"e" | "c"}_sentence_${Ordinal}`
    | `phrase_e_sentence_url_${Ordinal}`
    | `supplement_${Ordinal}`
    | "tear_down"
    | "synonyms"
    | "antonyms"
    | "derivatives"
    | "sentence_phrase"
    | "english_explanation"
    | "use_point"
  >;

export type JapaneseWord = AnyWord & { languageCode: 6; type?: string } & Texts<
    "phonetic" | "word_url_1" | `word_mean_${1 | 2}` | `verb_conjugation_${VerbForm}_form`
  > &
  JapaneseDetails;

/** て, た, negative, potential, volitional, conditional, passive, causative, causative-passive. */
type VerbForm = "te" | "ta" | "fou" | "ke" | "yi" | "taio" | "shou" | "shi" | "shishou";

export type JapaneseDetails = {
  /** The parts of speech of the first and the second meaning. */
  pos_1: string[];
  pos_2: string[];
  sentences: Texts<
    "j_sentence" | "j_sentence_spelling" | "c_sentence" | "j_sentence_url"
  >[];
  learning_focuses: LearningFocus[];
  synonyms: JapaneseRelation[];
  near_synonyms: JapaneseRelation[];
  antonyms: JapaneseRelation[];
  derivative: JapaneseRelation[];
  confusings: { japanese: string }[];
  supplements: Supplement[];
};

/** An expression worth knowing. Only the first of a word has a second meaning. */
export type LearningFocus = {
  j_learning_focus: string;
  c_learning_focus_1: Text;
  c_learning_focus_2: Text;
  learning_focus_1_pos: Text[];
  learning_focus_2_pos: Text[] | null;
};

export type JapaneseRelation = { japanese: string; chinese: Text; pos: string[] };
export type Supplement = { title: string; supplement: string };

export type KoreanWord = AnyWord & { languageCode: 7; type?: string } & Texts<
    | "phonetic"
    | "word_url"
    | "chinese_etymology"
    | "loanword_etymology"
    | "other_expression"
    | `related_${"word" | "phonetic" | "pos" | "mean" | "audio"}`
    | "synonyms"
    | "approximate"
    | "antonyms"
    | "derivatives"
  > &
  KoreanDetails;

export type KoreanDetails = {
  pos: { sign: string; content: string }[];
  sentences: Texts<
    "k_sentence" | "k_sentence_spelling" | "c_sentence" | "k_sentence_url"
  >[];
  supplements: Supplement[];
};
