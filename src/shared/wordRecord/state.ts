import { call, put, select, takeEvery, takeLatest } from "typed-redux-saga";
import { tellFailure } from "@/kit/failure";
import { safely } from "@/kit/slice";
import type { RootState } from "@/kit/store";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { WordRecord } from "@/data/words/WordRecord";
import type { WordRecordPatch } from "@/data/words/WordRecord";
import { translations } from "@/i18n/translations";
import { showToast } from "@/widgets/Toast";
import { actions as favorite } from "../hearts/state";

/** Holds nothing: the learner's records live in the user database. */
export type WordRecordState = Record<string, never>;
const initialState: WordRecordState = {};

type StoredRecord = {
  bookCode: string;
  wordCode: string;
  wordRecord: WordRecordPatch;
  /** Somebody shows what this changes in the book's levels. */
  reload: boolean;
};

export const actionTypes = {
  ADD_OR_REPLACE_RECORD: "word_record/ADD_OR_REPLACE_RECORD",
  UPDATE_WORD_DETAIL_NOTES: "word_record/UPDATE_WORD_DETAIL_NOTES",
  UPDATE_WORD_DETAIL_IS_VIEW: "word_record/UPDATE_WORD_DETAIL_IS_VIEW",
  RECORD_STORED: "word_record/RECORD_STORED",
  RECORD_LOST: "word_record/RECORD_LOST",
} as const;

export const actions = {
  /** `reload`: the level list and the marked words show the change as well. */
  addOrReplace: (
    bookCode: string,
    wordCode: string,
    wordRecord: WordRecordPatch,
    levelCode: string,
    reload = false,
  ) => ({
    type: actionTypes.ADD_OR_REPLACE_RECORD,
    payload: { bookCode, wordCode, wordRecord, levelCode, reload },
  }),
  updateWordDetailNotes: (bookCode: string, wordCode: string, notes: string) => ({
    type: actionTypes.UPDATE_WORD_DETAIL_NOTES,
    payload: { bookCode, wordCode, notes },
  }),
  updateWordDetailIsView: (bookCode: string, wordCode: string, levelCode: string) => ({
    type: actionTypes.UPDATE_WORD_DETAIL_IS_VIEW,
    payload: { bookCode, wordCode, levelCode },
  }),
  /** For the word area, which shows the same words. */
  recordStored: (stored: StoredRecord) => ({
    type: actionTypes.RECORD_STORED,
    payload: stored,
  }),
  /** It could not be stored: whoever shows it already takes it back. */
  recordLost: (wordCode: string, wordRecord: WordRecordPatch) => ({
    type: actionTypes.RECORD_LOST,
    payload: { wordCode, wordRecord },
  }),
};

export const reducer = (state = initialState): WordRecordState => state;

export function* saga() {
  yield* takeLatest(
    actionTypes.UPDATE_WORD_DETAIL_IS_VIEW,
    safely(updateWordDetailIsView),
  );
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
  const { bookCode, wordCode, wordRecord, levelCode, reload } = payload;
  try {
    yield* call(WordRecord.addOrReplace, bookCode, wordCode, wordRecord, levelCode);
  } catch (error) {
    yield* put(actions.recordLost(wordCode, wordRecord));
    throw error;
  }
  yield* put(actions.recordStored({ bookCode, wordCode, wordRecord, reload }));
  if (!reload) return;

  const { words } = yield* select((state: RootState) => state.favorite);
  if (words.key !== bookCode || !words.data) return;
  const data = words.data.map((one) =>
    one.word_code === wordCode ? { ...one, ...marksOf(wordRecord) } : one,
  );
  yield* put(favorite.updateState({ words: { ...words, data } }));
}

type Marks = Partial<Pick<DecoratedWord, "isView" | "beViewed" | "isLike" | "favorite">>;

function marksOf(patch: WordRecordPatch): Marks {
  if ("isView" in patch) return { isView: 1, beViewed: true };
  if ("isLike" in patch) return { isLike: Number(patch.isLike), favorite: patch.isLike };
  return {};
}

function* updateWordDetailNotes({
  payload,
}: ReturnType<typeof actions.updateWordDetailNotes>) {
  const { bookCode, wordCode, notes } = payload;
  const wordRecord = { notes };
  yield* call(WordRecord.addOrReplace, bookCode, wordCode, wordRecord);
  yield* put(actions.recordStored({ bookCode, wordCode, wordRecord, reload: false }));
}

function* updateWordDetailIsView({
  payload,
}: ReturnType<typeof actions.updateWordDetailIsView>) {
  const { bookCode, wordCode, levelCode } = payload;
  yield* put(actions.addOrReplace(bookCode, wordCode, { isView: true }, levelCode));
}
