import type { ExamPassage } from "@/data/client/examQuestions";

/** The passages that hold something. The books' tables also have blank ones, some with a "0". */
export const filledPassages = (passages: readonly ExamPassage[]): ExamPassage[] =>
  passages.filter((passage) => Number(Object.values(passage).join("")) !== 0);
