import { all, fork, takeEvery, takeLatest } from "typed-redux-saga";
import { tellFailure } from "@/kit/failure";
import { safely } from "@/kit/slice";
import { actionTypes } from "./state";
import { deleteUndoneRecord, fetchExamItems, openRecord } from "./workers/begin";
import { closeRecord, getAnalysis, reportStudy } from "./workers/handIn";
import { keepMarks } from "./workers/keepMarks";
import { nextQuestion, previousQuestion } from "./workers/move";

export { actionTypes, actions, reducer } from "./state";

/** The workers of a running exam. */
export function* saga() {
  yield* all([
    takeLatest(actionTypes.FETCH_EXAM_QUESTION, safely(fetchExamItems)),
    takeLatest(actionTypes.OPEN_RECORD, safely(openRecord, tellFailure)),
    takeLatest(actionTypes.NEXT_QUESTION, safely(nextQuestion)),
    takeLatest(actionTypes.PREVIOUS_QUESTION, safely(previousQuestion)),
    takeEvery(actionTypes.FETCH_ANALYSIS, safely(getAnalysis)),
    takeEvery(actionTypes.HAND_IN_EXAM, safely(closeRecord, tellFailure)),
    takeEvery(actionTypes.HAND_IN_EXAM, safely(reportStudy)),
    takeEvery(actionTypes.DELETE_UNDONE_EXAM_RECORD, safely(deleteUndoneRecord)),
    fork(keepMarks),
  ]);
}
