import { useMemo } from "react";
import type { GestureResponderEvent } from "react-native";
import { useStore } from "react-redux";
import { goTo } from "@/kit/navigation";
import type { RootState } from "@/kit/store";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { actions as favorite } from "@/shared/hearts/state";
import { useVoice } from "@/shared/voice/useVoice";
import { isLiked } from "@/shared/wordRecord/marks";
import { actions as wordRecord } from "@/shared/wordRecord/state";
import { useMarkViewed } from "@/shared/wordRecord/useMarkViewed";
import type { OpenRow } from "@/shared/list/row/openRow";
import { actions as sides } from "./sides";
import type { WordPresses } from "./WordRow";
import { wordAudio } from "./wordAudio";

type Answers = {
  /** Must stay the same functions from one drawing to the next, or every row is drawn again. */
  showAnalysis: (word: DecoratedWord) => void;
  openDetail: (index: number, event: GestureResponderEvent) => void;
};

/** What presses on a row do. While a row is open, most of them only shut it. */
export function useWordPresses(
  bookCode: string,
  openRow: OpenRow,
  { showAnalysis, openDetail }: Answers,
): WordPresses {
  const { dispatch, getState } = useStore<RootState>();
  const say = useVoice();
  const markViewed = useMarkViewed(bookCode);

  return useMemo(() => {
    const onlyShuts = () => openRow.isSwiping() || openRow.close();

    return {
      speak: (word, steps) => {
        if (openRow.isSwiping()) return;
        const address = wordAudio(word);
        if (address && !getState().word.wordListMute) say(address);
        const { viewModeIndexes } = getState().card;
        const next = ((viewModeIndexes[word.id] ?? 0) + 1) % steps.length;
        dispatch(
          sides.updateState({ viewModeIndexes: { ...viewModeIndexes, [word.id]: next } }),
        );
        openRow.close();
      },
      like: (word) => {
        if (onlyShuts()) return;
        const isLike = !isLiked(getState(), bookCode, word);
        if (isLike && !getState().favorite.favorites[`${bookCode}word`])
          dispatch(favorite.updateFavorite(bookCode, "word", true, false));
        dispatch(wordRecord.addOrReplace(bookCode, word.id, { isLike }, word.level_code));
      },
      openDetail: (word, index, event) => {
        if (onlyShuts()) return;
        markViewed(word);
        openDetail(index, event);
      },
      openAnalysis: showAnalysis,
      openCard: (index) => {
        const languageCode = getState().word.list.data?.languageCode;
        if (languageCode) goTo("WordCard", { index, languageCode });
      },
    };
  }, [bookCode, dispatch, getState, markViewed, openDetail, openRow, showAnalysis, say]);
}
