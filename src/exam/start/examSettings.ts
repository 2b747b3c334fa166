import type { ExamBookRounds } from "@/data/client/exams";
import type { ExamSettings } from "@/data/exams/attempt";
import { examSectionOf } from "./parts/choice";
import type { PartChoice } from "./parts/choice";

export type ExamMode = "practice" | "test";

/** What the exam is told about the run that begins. */
export const examSettingsOf = (
  book: ExamBookRounds,
  examMode: ExamMode,
  chosenParts: PartChoice,
): Omit<ExamSettings, "pause"> => ({
  examMode,
  examSection:
    examMode === "practice" ? examSectionOf(book.exam_category, chosenParts) : [],
  languageCode: book.language_code,
  readingTestDuration: book.reading_test_duration * 60 || 60,
  listeningTestDuration: book.listening_test_duration * 60 || 45 * 60,
});
