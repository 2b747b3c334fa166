export type LearningArea = "word" | "exam" | "kiv" | "conversation";

/** What a learner studied, as a screen reports it. Fields that an area does not use are "". */
export type StudyRecord = {
  area: LearningArea;
  book_code: string;
  book_name: string;
  volume: string;
  page_number: string | number;
  track_number: string | number;
  level_code: string;
  level_name: string;
  type: "voice" | "word" | "sentence" | "conversation";
  /** Comes with records from the server: the local day, "YYYY-MM-DD". */
  created_at?: string;
};

/** A stored record with what its lists show of the book. */
export type LearningRecordRow = StudyRecord & {
  id: number;
  created_at: string;
  /** The book's first picture. */
  image_url: string | null;
  voice_img_url: string | null;
  video_img_url: string | null;
  language_name: string | null;
  /** Tag names joined by ",". */
  tags: string | null;
};
