import type { ExamQuestion } from "@/data/client/examQuestions";

/** A book of mock exams. Its title, cover and description stand in the catalogue. */
export type Exam = {
  bookCode: string;
  /** Which parts a learner may practise alone; none for a test of no known kind. */
  kind:
    | ""
    | "TOEIC"
    | "GEPT_ELEMENTARY"
    | "GEPT_INTERMEDIATE"
    | "JLPT_N4"
    | "JLPT_N5"
    | "TOPIK_I"
    | "TOPIK_II";
  /** As long as the real test gives. */
  minutes: { reading: number; listening: number };
  rounds: Round[];
};

export type Round = {
  /** Learners see it, and what they have done is kept under it: never rename a round. */
  name: string;
  items: Item[];
};

/** A page as its author writes it: its number and its place follow from the order. */
export type Item = WithoutPlace<ExamQuestion>;

type WithoutPlace<Question> = Question extends unknown
  ? Omit<Question, "id" | "position">
  : never;
