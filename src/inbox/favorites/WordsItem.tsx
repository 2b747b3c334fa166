import { useAppDispatch } from "@/kit/store";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { tellWord } from "@/shared/word/popup/FavoriteWordDetailModal";
import { actions as wordRecord } from "@/shared/wordRecord/state";
import { Colors } from "@/widgets/theme";
import { MarkedRow } from "./MarkedRow";

type Props = { item: DecoratedWord; bookCode: string };

/** A marked word. Its "+" is red once the word has been looked at. */
export function WordsItem({ item, bookCode }: Props) {
  const dispatch = useAppDispatch();
  const { word_code, level_code, isLike, isView } = item;
  const store = (mark: { isLike: boolean } | { isView: true }) =>
    dispatch(wordRecord.addOrReplace(bookCode, word_code, mark, level_code, true));

  return (
    <MarkedRow
      text={item.enTitle}
      meaning={("view_chinese_word" in item && item.view_chinese_word) || item.chTitle}
      isLiked={Boolean(isLike)}
      toggleLike={() => store({ isLike: !isLike })}
      plusColor={isView ? Colors.themeColor : undefined}
      onOpen={() => {
        dispatch(tellWord({ ...item, book_code: bookCode }));
        store({ isView: true });
      }}
    />
  );
}
