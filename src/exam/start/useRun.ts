import { useEffect, useEffectEvent, useState } from "react";
import { useAppDispatch } from "@/kit/store";
import type { ExamBookRounds } from "@/data/client/exams";
import { actions as examBook } from "../books/state";
import type { ExamMode } from "./examSettings";
import type { PartChoice } from "./parts/choice";

export type Run = ReturnType<typeof useRun>;

/** How the learner wants to take the exam. It lasts as long as the page. */
export function useRun(book: ExamBookRounds | null) {
  const dispatch = useAppDispatch();
  const [mode, setMode] = useState<ExamMode>("practice");
  const [parts, setParts] = useState<{ kind: string | null; chosen: PartChoice }>({
    kind: null,
    chosen: [],
  });
  // The parts of one kind of test mean nothing to another.
  const kind = book ? book.exam_category : parts.kind;
  if (parts.kind !== kind) setParts({ kind, chosen: [] });

  const forgetRound = useEffectEvent(() => {
    dispatch(examBook.updateState({ selectedRound: "" }));
  });
  useEffect(() => () => forgetRound(), []);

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
