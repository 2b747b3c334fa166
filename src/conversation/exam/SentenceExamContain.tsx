import { useState } from "react";
import { useCoverFor } from "@/platform/cover";
import { ExamProgress } from "@/shared/quiz/ExamProgress";
import type { SentenceExamQuestion } from "../list/state";
import { Exam } from "./Exam";
import { ExamResult } from "./ExamResult";

type Props = {
  exams: SentenceExamQuestion[];
  /** The learner has ended it before its last question. */
  endExam: boolean;
};

/** One question after the other. */
export function SentenceExamContain({ exams, endExam }: Props) {
  const [index, setIndex] = useState(0);
  useCoverFor(index);
  if (endExam || index === exams.length) return <ExamResult />;

  return (
    <>
      <ExamProgress total={exams.length} done={index + 1} />
      <Exam key={index} exam={exams[index]} onEnd={() => setIndex(index + 1)} />
    </>
  );
}
