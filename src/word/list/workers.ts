import { all, call, put, select, take } from "typed-redux-saga";
import { loadInto } from "@/kit/loaded";
import { actions as learn } from "@/kit/slices/learn";
import type { RootState } from "@/kit/store";
import { Word } from "@/data/words/Word";
import { WordLevel } from "@/data/words/WordLevel";
import type { actions as wordRecord } from "@/shared/wordRecord/state";
import { actionTypes, actions, factsOf, listKey, selectList } from "../state";
import type { WordState } from "../state";
import { orderOf } from "./options/sortOrders";
import { actions as sides } from "./sides";

const listSlot = {
  read: (state: RootState) => state.word.list,
  write: (list: WordState["list"]) => actions.updateState({ list }),
};

export function* fetchWordsOfLevel({
  payload,
}: ReturnType<typeof actions.fetchWordsOfLevel>) {
  const { bookCode, levelCode, order } = payload;
  const { data: shown } = yield* select(selectList(bookCode, levelCode));

  const list = yield* loadInto(listSlot, listKey(bookCode, levelCode), async () => {
    const facts = await factsOf(bookCode);
    const words = await Word.wordsOfLevel(bookCode, levelCode, facts.languageCode);
    if (!words) throw new Error("unknown study language");
    order?.(words);
    return { ...facts, words };
  });
  if (!list) return;

  const { words } = list;
  const { viewModeIndexes } = yield* select((state: RootState) => state.card);
  const indexes = words.map(({ id }) => [id, (shown && viewModeIndexes[id]) ?? 0]);
  yield* put(sides.updateState({ viewModeIndexes: Object.fromEntries(indexes) }));
}

export function* openLevel({ payload: record }: ReturnType<typeof actions.openLevel>) {
  let list: WordState["list"];
  do {
    yield* take(actionTypes.UPDATE_STATE);
    list = yield* select(listSlot.read);
    // A learner who leaves before the words are loaded empties the list, and so its key.
  } while (list.key !== null && list.status === "loading");
  yield* put(learn.addRecord(record));
}

/** Every new diary entry dates its level, also when the learner comes back through the diary. */
export function* dateLevel({ payload }: ReturnType<typeof learn.addRecord>) {
  const { area, book_code, level_code } = payload;
  if (area === "word") yield* put(actions.updateLevelStartDate(book_code, level_code));
}

export function* updateLevelStartDate({
  payload: { bookCode, levelCode },
}: ReturnType<typeof actions.updateLevelStartDate>) {
  yield* all([
    call(() => WordLevel.updateLevelLastLearnDate(bookCode, levelCode)),
    call(() => WordLevel.updateLevelsStartDate(bookCode, levelCode)),
  ]);
}

/** A change to a word could not be stored: the open list is read again, and keeps its order. */
export function* readAgain({ payload }: ReturnType<typeof wordRecord.recordLost>) {
  const { bookCode, levelCode } = payload;
  const { data } = yield* select(selectList(bookCode, levelCode));
  if (!data) return;
  yield* put(actions.fetchWordsOfLevel(bookCode, levelCode, orderOf(data.words)));
}
