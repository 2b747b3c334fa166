import type { ExamPassage } from "@/data/client/examQuestions";

/** The passages that hold something. Blank ones come from the books' tables, some as a "0". */
export const filledPassages = (passages: readonly ExamPassage[]): ExamPassage[] =>
  passages.filter((passage) => Number(Object.values(passage).join("")) !== 0);
