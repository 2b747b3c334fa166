import { call, select, takeEvery } from "typed-redux-saga";
import { tellFailure } from "@/kit/failure";
import { safely } from "@/kit/slice";
import type { RootState } from "@/kit/store";
import type { ExamMarks } from "@/data/exams/attempt";
import { ExamRecords } from "@/data/exams/ExamRecords";
import { userdb } from "@/data/queries";
import { actionTypes } from "../state";

const changes = [
  actionTypes.TOGGLE_PINS,
  actionTypes.UPDATE_ANSWERS,
  actionTypes.CANCEL_ANSWERS,
  actionTypes.UPDATE_NOTES,
];

/**
 * Stores answers, pins and notes as they change. What changes during a write waits for its end, and
 * only the latest state of it is stored.
 */
export function* keepMarks() {
  const waiting = new Map<number, ExamMarks>();
  let isWriting = false;

  function* keep() {
    const { recordId, answers, notes, pins } = yield* select(
      ({ examArea }: RootState) => examArea,
    );
    if (recordId === null) return;
    waiting.set(recordId, { answers, notes, pins });
    if (isWriting) return;

    const db = userdb();
    isWriting = true;
    try {
      for (const [id, marks] of waiting) {
        waiting.delete(id);
        yield* call(ExamRecords.updateAnswer, id, marks, db);
      }
    } finally {
      isWriting = false;
    }
  }

  yield* takeEvery(changes, safely(keep, tellFailure));
}
