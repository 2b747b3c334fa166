import type { ExamAnalysis } from "@/data/client/exams";

/** Whether there is anything to show. Abilities that are all at zero say nothing. */
export function showAnalysis({
  questionAnalysis,
  contentAnalysis,
  capabilityAnalysis,
}: ExamAnalysis): boolean {
  const values =
    capabilityAnalysis?.flatMap((abilities) => Object.values(abilities)) ?? [];
  return Boolean(
    questionAnalysis?.length ||
    contentAnalysis?.length ||
    values.some((value) => value > 0),
  );
}
