import { useIsFocused } from "@react-navigation/native";
import type { LanguageCode } from "@/data/languageCodes";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import { Colors } from "@/widgets/theme";
import { actions as favorite } from "../../hearts/state";
import { WordDetailModal } from "./WordDetailModal";

/**
 * The fields of the store that open the pop-up, one for each language. The word itself is
 * `wordDetailData`.
 */
const detailFlags = {
  1: "wordDetailModalVisible",
  6: "wordDetailJPModalVisible",
  7: "wordDetailKRModalVisible",
  8: "wordDetailSPModalVisible",
  9: "wordDetailFRModalVisible",
  10: "wordDetailGEModalVisible",
  11: "wordDetailTHModalVisible",
  12: "wordDetailVIModalVisible",
  13: "wordDetailCHModalVisible",
  14: "wordDetailRUModalVisible",
} as const satisfies Record<LanguageCode, string>;

/** The action that shows a word in the pop-up below. */
export const tellWord = (word: DecoratedWord) =>
  favorite.updateState({
    wordDetailData: word,
    [detailFlags[word.languageCode]]: true,
  });

type Props = {
  /** Hides the caller's own sheet when the learner leaves for the word's book. */
  setFavoriteModalVisible?: (isVisible: boolean) => void;
};

/**
 * Shows the word that the store holds, for screens outside the word lists. When several such
 * screens lie one over the other, the one in front shows it.
 */
export function FavoriteWordDetailModal({ setFavoriteModalVisible }: Props) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const word = useAppSelector((state) => state.favorite.wordDetailData);
  const flag = useAppSelector((state) =>
    Object.values(detailFlags).find((name) => state.favorite[name]),
  );

  return (
    <WordDetailModal
      colorStyle={Colors.themeColor}
      modalVisible={isFocused && flag !== undefined}
      word={word}
      closeModalCallback={() => {
        if (flag) dispatch(favorite.updateState({ [flag]: false, wordDetailData: null }));
      }}
      setFavoriteModalVisible={setFavoriteModalVisible}
    />
  );
}
