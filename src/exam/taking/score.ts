import type { ExamMarks, ExamSection } from "@/data/exams/attempt";

type Answers = ExamMarks["answers"];

/** How many answers are right: in one part, or in all. */
export const countCorrect = (answers: Answers, part?: string): number =>
  Object.values(answers).filter(
    (answer) =>
      answer?.correct === "correct" && (part === undefined || answer.part === part),
  ).length;

export const countQuestions = (examList: ExamSection[]): number =>
  examList.reduce((sum, { total }) => sum + total, 0);
