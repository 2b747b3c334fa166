import { call, put, takeEvery } from "typed-redux-saga";
import { tellFailure } from "@/kit/failure";
import { safely } from "@/kit/slice";
import type { ActionOf } from "@/kit/slice";
import { WordRecord } from "@/data/words/WordRecord";
import type { WordRecordPatch } from "@/data/words/WordRecord";
import { translations } from "@/i18n/translations";
import { showToast } from "@/widgets/Toast";
import { actionTypes as wordBookTypes } from "../wordBooks/state";
import type { actions as wordBook } from "../wordBooks/state";
import type { Marks } from "./marks";

/** The learner's records live in the user database. */
export type WordRecordState = {
  /** By the codes of book and word: what the learner has changed since the app started. */
  marks: Record<string, Record<string, Partial<Marks>>>;
};
const initialState: WordRecordState = { marks: {} };

export const actionTypes = {
  ADD_OR_REPLACE_RECORD: "word_record/ADD_OR_REPLACE_RECORD",
  UPDATE_WORD_DETAIL_NOTES: "word_record/UPDATE_WORD_DETAIL_NOTES",
  NOTE_STORED: "word_record/NOTE_STORED",
  RECORD_LOST: "word_record/RECORD_LOST",
} as const;

export const actions = {
  /** A heart or "seen" mark shows at once. */
  addOrReplace: (
    bookCode: string,
    wordCode: string,
    wordRecord: WordRecordPatch,
    levelCode: string,
  ) => ({
    type: actionTypes.ADD_OR_REPLACE_RECORD,
    payload: { bookCode, wordCode, wordRecord, levelCode },
  }),
  updateWordDetailNotes: (bookCode: string, wordCode: string, notes: string) => ({
    type: actionTypes.UPDATE_WORD_DETAIL_NOTES,
    payload: { bookCode, wordCode, notes },
  }),
  noteStored: (bookCode: string, wordCode: string, notes: string) => ({
    type: actionTypes.NOTE_STORED,
    payload: { bookCode, wordCode, notes },
  }),
  /** A heart, a "seen" mark or an answer could not be stored: whoever shows the word reads it again. */
  recordLost: (bookCode: string, wordCode: string, levelCode: string) => ({
    type: actionTypes.RECORD_LOST,
    payload: { bookCode, wordCode, levelCode },
  }),
};

type Action = ActionOf<typeof actions> | ReturnType<typeof wordBook.deleteWordBook>;

export function reducer(state = initialState, action: Action): WordRecordState {
  switch (action.type) {
    case actionTypes.ADD_OR_REPLACE_RECORD: {
      const { bookCode, wordCode, wordRecord } = action.payload;
      if ("answered" in wordRecord) return state;
      return withMarks(state, bookCode, wordCode, wordRecord);
    }
    case actionTypes.NOTE_STORED: {
      const { bookCode, wordCode, notes } = action.payload;
      return withMarks(state, bookCode, wordCode, { notes });
    }
    case actionTypes.RECORD_LOST: {
      const { bookCode, wordCode } = action.payload;
      const unknown = { isLike: undefined, isView: undefined };
      return withMarks(state, bookCode, wordCode, unknown);
    }
    case wordBookTypes.DELETE_WORD_BOOK:
      return { marks: { ...state.marks, [action.payload.bookCode]: {} } };
    default:
      return state;
  }
}

function withMarks(
  { marks }: WordRecordState,
  bookCode: string,
  wordCode: string,
  changed: Partial<Marks>,
): WordRecordState {
  const book = marks[bookCode];
  const word = { ...book?.[wordCode], ...changed };
  return { marks: { ...marks, [bookCode]: { ...book, [wordCode]: word } } };
}

export function* saga() {
  // Every answer and note is handed over at once: the database writes them one after the other.
  yield* takeEvery(
    actionTypes.UPDATE_WORD_DETAIL_NOTES,
    safely(updateWordDetailNotes, () =>
      showToast(translations["Word.WordComponent.NoteFailed"]),
    ),
  );
  yield* takeEvery(actionTypes.ADD_OR_REPLACE_RECORD, safely(addOrReplace, tellFailure));
}

function* addOrReplace({ payload }: ReturnType<typeof actions.addOrReplace>) {
  const { bookCode, wordCode, wordRecord, levelCode } = payload;
  try {
    yield* call(WordRecord.addOrReplace, bookCode, wordCode, wordRecord, levelCode);
  } catch (error) {
    yield* put(actions.recordLost(bookCode, wordCode, levelCode));
    throw error;
  }
}

function* updateWordDetailNotes({
  payload,
}: ReturnType<typeof actions.updateWordDetailNotes>) {
  const { bookCode, wordCode, notes } = payload;
  yield* call(WordRecord.addOrReplace, bookCode, wordCode, { notes });
  yield* put(actions.noteStored(bookCode, wordCode, notes));
}
