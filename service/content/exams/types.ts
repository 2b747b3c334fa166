import type { ExamQuestion, ExamSubQuestion } from "@/data/client/examQuestions";
import type { Tested } from "./tested";
import type { Spoken } from "../recording/spoken";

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

/**
 * A page as its author writes it: its number and its place follow from the order. Each question,
 * also each of several on one page, says what it tests.
 */
export type Item = Written<ExamQuestion> & { spoken?: Spoken };

type Written<Question> = Question extends { type: "Part" }
  ? WithoutPlace<Question>
  : Question extends { content: ExamSubQuestion[] }
    ? Omit<WithoutPlace<Question>, "content"> & { content: SubItem[] }
    : WithoutPlace<Question> & { tests: Tested };

export type SubItem = ExamSubQuestion & { tests: Tested; spoken?: Spoken };

type WithoutPlace<Question> = Omit<Question, "id" | "position">;
