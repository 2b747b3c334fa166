import { openWithout } from "@/kit/navigation";
import type { Params } from "@/kit/navigation";

/** The store holds one run. All of these show it, whichever it is. */
const overviews = [
  "QuestionListScreen",
  "ExamResultScreen",
  "ExamResultModal",
  "ExamExplanationScreen",
] as const;
const pages = [...overviews, "ExamScreen", "ExamPause"] as const;

/** Shows a run, or its result at its end. Another one that is open closes, wherever it lies. */
export const openRun = <Name extends "ExamScreen" | "ExamResultScreen">(
  name: Name,
  ...params: Params<Name>
) => openWithout([...pages], name, ...params);

/** Shows the result of an earlier run. One that is running stays below. */
export const openEarlierResult = () => openWithout([...overviews], "ExamResultScreen");
