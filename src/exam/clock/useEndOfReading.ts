import { useEffect, useEffectEvent } from "react";
import { goTo } from "@/kit/navigation";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { useParams } from "@/kit/useParams";
import { useCoverAgain } from "@/platform/cover";
import { actions } from "../taking/state";

/** When the time to read is up, a test goes on to its listening half, or ends where that is over. */
export function useEndOfReading(isUp: boolean) {
  const dispatch = useAppDispatch();
  const exam = useParams<"ExamScreen">();
  const coverAgain = useCoverAgain();
  const isListeningDone = useAppSelector(({ examArea }) => examArea.listeningState.done);
  const firstListening = useAppSelector(
    ({ examArea }) => examArea.firstListeningIndex ?? -1,
  );

  const end = useEffectEvent(() => {
    if (isListeningDone || firstListening < 0) {
      dispatch(actions.handInExam());
    } else {
      coverAgain();
      dispatch(actions.goto(firstListening));
      // Whatever lies over the exam closes.
      goTo("ExamScreen", exam);
    }
  });
  useEffect(() => {
    if (isUp) end();
  }, [isUp]);
}
