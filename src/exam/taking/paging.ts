import type { ExamAreaState } from "./state";

type OnView = Pick<
  ExamAreaState,
  | "examQuestions"
  | "examIndex"
  | "examSettings"
  | "analysisMode"
  | "firstQuestionIndex"
  | "audio"
>;

/** Whether the page on view offers the way to the one before it. */
export function offersPrevious(exam: OnView): boolean {
  const { examQuestions, examIndex, analysisMode, firstQuestionIndex = 0 } = exam;
  const [before, here] = [examQuestions?.[examIndex - 1], examQuestions?.[examIndex]];
  if (!before || !here) return false;
  if (analysisMode && examIndex <= firstQuestionIndex) return false;
  if (exam.examSettings.examMode !== "test") return true;
  // A section that was left stays closed.
  return here.category !== "listening" && before.category === here.category;
}

/** Whether it offers the way on. A listening test leads on by itself while it speaks. */
export function offersNext(exam: OnView): boolean {
  const { examQuestions, examIndex, examSettings, analysisMode, audio } = exam;
  const isListeningTest =
    examSettings.examMode === "test" &&
    examQuestions?.[examIndex]?.category === "listening";
  return !isListeningTest || !(analysisMode || audio.isPlaying || audio.isPlayed);
}
