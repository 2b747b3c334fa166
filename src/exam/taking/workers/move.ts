import { call, delay, put, select } from "typed-redux-saga";
import type { RootState } from "@/kit/store";
import { ExamComplete } from "@/data/exams/ExamComplete";
import { actions } from "../state";

/** Milliseconds until the next page can be turned: a second tap would skip a page. */
const rest = 500;

export const nextQuestion = () => move(1);
export const previousQuestion = () => move(-1);

function* move(step: 1 | -1) {
  try {
    yield* call(moveOn, step);
  } finally {
    yield* delay(rest);
    yield* put(actions.updateState({ isLoading: false }));
  }
}

function* moveOn(step: 1 | -1) {
  const exam = yield* select(({ examArea }: RootState) => examArea);
  const { examQuestions, examIndex, analysisMode, examFinish } = exam;
  const items = examQuestions ?? [];

  // Explanations have no introductions.
  let place = examIndex + step;
  while (analysisMode && items[place]?.type === "Part") place += step;

  const [left, reached] = [items[examIndex], items[place]];
  if (reached) {
    if (left.category === "listening" && reached.category === "reading" && step === 1) {
      yield* put(actions.updateListeningState({ done: true }));
    }
    yield* put(actions.goto(place));
  } else if (step === 1 && !examFinish) {
    yield* put(actions.handInExam());
    yield* call(ExamComplete.add, exam.bookCode, exam.chapter);
  }
}
