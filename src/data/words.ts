/** A word of an installed book with the learner's progress, as lists and cards show it. */
export type DecoratedWord = {
  /** The word's code within its book. */
  id: string;
  word_code: string;
  enTitle: string;
  chTitle: string;
  /** Japanese and Korean words have none. */
  type?: string;
  /** Part-of-speech label to meaning. */
  partOfSpeech: Record<string, string>;
  progress: number;
  analysis: SkillScore[];
  beViewed: boolean;
  favorite: boolean;
  viewModeIndex: number;
  notes: string | null;
};

export type SkillScore = { title: string; score: number };

/** A level of an installed word book. */
export type WordLevelRow = {
  id: number;
  book_code: string;
  level_code: string;
  level_name: string;
  word_count: number;
  start_at: string | null;
  last_learned_at: string | null;
  word_learned: number | null;
  word_need_review: number | null;
};
