import { call, put, select, takeEvery, takeLatest } from "typed-redux-saga";
import { tellFailure } from "@/kit/failure";
import { safely } from "@/kit/slice";
import type { RootState } from "@/kit/store";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { WordRecord } from "@/data/words/WordRecord";
import type { WordRecordPatch } from "@/data/words/WordRecord";
import { translations } from "@/i18n/translations";
import { showToast } from "@/widgets/Toast";
import { actions as favorite } from "@/shared/hearts/state";
import { actions as card } from "../card/state";
import { actions as word } from "../state";

/** Holds nothing: the learner's records live in the user database. */
export type WordRecordState = Record<string, never>;
const initialState: WordRecordState = {};

export const actionTypes = {
  ADD_OR_REPLACE_RECORD: "word_record/ADD_OR_REPLACE_RECORD",
  UPDATE_WORD_DETAIL_NOTES: "word_record/UPDATE_WORD_DETAIL_NOTES",
  UPDATE_WORD_DETAIL_IS_VIEW: "word_record/UPDATE_WORD_DETAIL_IS_VIEW",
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
  yield* call(WordRecord.addOrReplace, bookCode, wordCode, wordRecord, levelCode);
  if (!reload) return;

  yield* put(word.fetchWordLevels(bookCode));
  const { words } = yield* select((state: RootState) => state.favorite);
  const changed = words.map((one) =>
    one.word_code === wordCode ? { ...one, ...marksOf(wordRecord) } : one,
  );
  yield* put(favorite.updateState({ words: changed }));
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
  yield* call(WordRecord.addOrReplace, bookCode, wordCode, { notes });
  yield* put(word.updateWordDetailNotesState(bookCode, wordCode, notes));
}

function* updateWordDetailIsView({
  payload,
}: ReturnType<typeof actions.updateWordDetailIsView>) {
  const { bookCode, wordCode, levelCode } = payload;
  yield* put(actions.addOrReplace(bookCode, wordCode, { isView: true }, levelCode));
  yield* put(card.updateBeVieweds(wordCode));
}
