import { useCallback } from "react";
import { useStore } from "react-redux";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import type { RootState } from "@/kit/store";
import { isViewed } from "./marks";
import { actions as wordRecord } from "./state";

/** Remembers that the learner has looked at a word. */
export function useMarkViewed(bookCode: string) {
  const { dispatch, getState } = useStore<RootState>();

  return useCallback(
    (word: DecoratedWord) => {
      if (isViewed(getState(), bookCode, word)) return;
      const { id, level_code } = word;
      dispatch(wordRecord.addOrReplace(bookCode, id, { isView: true }, level_code));
    },
    [dispatch, getState, bookCode],
  );
}
