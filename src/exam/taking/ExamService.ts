import type { ExamAnswerRecord } from "@/data/client/exams";
import { placeOfAnswer } from "../answer";

export const answerResult = {
  CORRECT: "correct",
  WRONG: "wrong",
  NO_ANSWER: "no_answer",
} as const;

/** A question that can be answered. One of several on a page gets the page's `part`. */
export type Answerable = { type?: string; code: string; part: string; answer: string };

export const ExamService = {
  /** The learner's answer, judged. `input`: the option as it was shown. */
  check(
    { type, code, part, answer }: Answerable,
    input: string,
    inputIndex: number,
  ): ExamAnswerRecord {
    const isRight = placeOfAnswer(answer) === inputIndex;
    const correct = isRight ? answerResult.CORRECT : answerResult.WRONG;
    return { type, code, correct, input, inputIndex, answer, part };
  },
};
