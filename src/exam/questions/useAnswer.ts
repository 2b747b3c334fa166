import { useAppDispatch, useAppSelector } from "@/kit/store";
import { ExamService } from "../taking/ExamService";
import type { Answerable } from "../taking/ExamService";
import { actions } from "../taking/state";

/** The option that the learner chose, and what a press on one does: the same again takes it back. */
export function useAnswer(question: Answerable) {
  const dispatch = useAppDispatch();
  const { code } = question;
  const selected = useAppSelector((state) => state.examArea.answers[code]?.inputIndex);

  const choose = (option: string, index: number) =>
    dispatch(
      index === selected
        ? actions.cancelAnswers(code)
        : actions.updateAnswers(ExamService.check(question, option, index)),
    );

  return { selected, choose };
}
