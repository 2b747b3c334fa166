import type { DecoratedWord } from "@/data/words/DecoratedWord";
import type { RootState } from "@/kit/store";

/** What the learner has said of a word. */
export type Marks = { isLike: boolean; isView: boolean; notes: string };

const since = ({ wordRecord }: RootState, bookCode: string, { id }: DecoratedWord) =>
  wordRecord.marks[bookCode]?.[id];

/*
 * A word shows the marks it was read with, unless the learner has changed them since: so no read
 * can undo a press, however late it ends.
 */

export const isLiked = (state: RootState, bookCode: string, word: DecoratedWord) =>
  since(state, bookCode, word)?.isLike ?? word.favorite;

export const isViewed = (state: RootState, bookCode: string, word: DecoratedWord) =>
  since(state, bookCode, word)?.isView ?? word.beViewed;

export const noteOn = (state: RootState, bookCode: string, word: DecoratedWord) =>
  since(state, bookCode, word)?.notes ?? word.notes ?? "";
