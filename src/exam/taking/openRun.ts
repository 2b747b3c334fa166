import { openWithout } from "@/kit/navigation";
import type { Params } from "@/kit/navigation";

/** All of them show the one run that is open. */
const pages = [
  "ExamScreen",
  "ExamPause",
  "QuestionListScreen",
  "ExamResultScreen",
  "ExamResultModal",
  "ExamExplanationScreen",
] as const;

/** Shows a run, or its result. What was open of another one closes, wherever it lies. */
export const openRun = <Name extends "ExamScreen" | "ExamResultScreen">(
  name: Name,
  ...params: Params<Name>
) => openWithout([...pages], name, ...params);
