import { openWithout } from "@/kit/navigation";
import type { Params } from "@/kit/navigation";

/** The store holds one run at a time. Each of these pages shows whichever run that is. */
const overviews = [
  "QuestionListScreen",
  "ExamResultScreen",
  "ExamResultModal",
  "ExamExplanationScreen",
] as const;
const pages = [...overviews, "ExamScreen", "ExamPause"] as const;

/** Opens a run or, at its end, its result. All pages of runs that were open close. */
export const openRun = <Name extends "ExamScreen" | "ExamResultScreen">(
  name: Name,
  ...params: Params<Name>
) => openWithout([...pages], name, ...params);

/** Shows the result of an earlier run. A running exam stays open below. */
export const openEarlierResult = () => openWithout([...overviews], "ExamResultScreen");
