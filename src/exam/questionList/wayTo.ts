import type { ExamAreaState } from "../taking/state";

type Way = "explanation" | "free" | "in order" | "enters section" | "section is over";

/** How the learner gets from the page on view to another question. */
export function wayTo(
  {
    examQuestions,
    examIndex,
    examFinish,
    examSettings,
  }: Pick<ExamAreaState, "examQuestions" | "examIndex" | "examFinish" | "examSettings">,
  index: number,
): Way {
  const [here, there] = [examQuestions?.[examIndex], examQuestions?.[index]];
  if (examFinish) return "explanation";
  if (examSettings.examMode !== "test") return "free";
  if (here?.category === "listening") return "in order";
  if (here?.category === there?.category) return "free";
  return index > examIndex ? "enters section" : "section is over";
}
