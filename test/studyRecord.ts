import type { StudyRecord } from "@/data/LearningRecord";

/** A level of a word book, studied today; a test names only what it is about. */
export const aStudyRecord = (changes: Partial<StudyRecord> = {}): StudyRecord => ({
  area: "word",
  book_code: "WEN01",
  book_name: "Everyday words",
  volume: "",
  page_number: "",
  track_number: "",
  level_code: "1",
  level_name: "Level 1",
  type: "word",
  ...changes,
});
