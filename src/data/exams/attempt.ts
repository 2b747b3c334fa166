import type { ExamQuestion } from "../client/examQuestions";
import type { ExamAnalysis, ExamAnswerRecord, SectionScore } from "../client/exams";

/** The questions of one part, as the question list and the result show them. */
export type ExamSection = {
  title: string;
  /** The section's place, from "0". */
  index: string;
  category: string;
  total: number;
  /** `title`: the question's code. `index`, `subIndex`: the page that it stands on. */
  content: { title: string; index: number; subIndex: number }[];
};

export type ExamSettings = {
  examMode: "" | "practice" | "test";
  /** The parts chosen for practice; none for the whole chapter. */
  examSection: string[];
  languageCode: number | "";
  /** Seconds. */
  readingTestDuration: number;
  /** Seconds. */
  listeningTestDuration: number;
  pause: boolean;
};

/** What a learner leaves in a round, each by the code of its question. */
export type ExamMarks = {
  /** A withdrawn answer is null. */
  answers: Record<string, ExamAnswerRecord | null>;
  notes: Record<string, { code: string; note: string }>;
  pins: Record<string, boolean>;
};

/** An attempt whole, as it is stored. */
export type ExamRecordMeta = ExamMarks & {
  bookName: string;
  examQuestions: ExamQuestion[];
  examList: ExamSection[];
  examSettings: ExamSettings;
  startTime: Date | 0;
  endTime: Date | 0;
  analysis: ExamAnalysis;
  /** Null until the service has judged the attempt, with or without scores. */
  scoreSection: SectionScore[] | null;
};
