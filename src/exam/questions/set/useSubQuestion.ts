import { useAppDispatch, useAppSelector } from "@/kit/store";
import { actions } from "../../taking/state";
import { useIsAt } from "../../taking/useIsAt";

/** Which of a page's questions is on view, and how to get to another. */
export function useSubQuestion() {
  const dispatch = useAppDispatch();
  const isAt = useIsAt();
  const examIndex = useAppSelector((state) => state.examArea.examIndex);
  const place = useAppSelector((state) => state.examArea.examSubIndex);

  const show = (next: number) => {
    if (isAt(examIndex)) dispatch(actions.goto(examIndex, next));
  };
  return { place, show };
}
