import { useState } from "react";
import type { ExamBookRounds } from "@/data/client/exams";
import { useForgetting } from "@/shared/area/useForgetting";
import { actions as examBook } from "../books/state";
import type { ExamMode } from "./examSettings";
import type { PartChoice } from "./parts/choice";

const forgetRound = () => examBook.updateState({ selectedRound: "" });

export type Run = ReturnType<typeof useRun>;

/** How the learner wants to take the exam. It lasts as long as the page. */
export function useRun(book: ExamBookRounds | null) {
  const [mode, setMode] = useState<ExamMode>("practice");
  const [parts, setParts] = useState<{ kind: string | null; chosen: PartChoice }>({
    kind: null,
    chosen: [],
  });
  // The parts of one kind of test mean nothing to another.
  const kind = book ? book.exam_category : parts.kind;
  if (parts.kind !== kind) setParts({ kind, chosen: [] });

  useForgetting(forgetRound);

  return {
    mode,
    setMode: (next: ExamMode) => {
      if (next === mode) return;
      setMode(next);
      setParts({ kind, chosen: [] });
    },
    parts: parts.chosen,
    setParts: (chosen: PartChoice) => setParts({ kind, chosen }),
  };
}
