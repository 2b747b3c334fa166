import { useAppDispatch, useAppSelector } from "@/kit/store";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { tellWord } from "@/shared/word/popup/FavoriteWordDetailModal";
import { isLiked, isViewed } from "@/shared/wordRecord/marks";
import { actions as wordRecord } from "@/shared/wordRecord/state";
import { useMarkViewed } from "@/shared/wordRecord/useMarkViewed";
import { Colors } from "@/widgets/theme";
import { MarkedRow } from "./MarkedRow";

type Props = { item: DecoratedWord; bookCode: string };

/** A marked word. Its "+" is red once the word has been looked at. */
export function WordsItem({ item, bookCode }: Props) {
  const dispatch = useAppDispatch();
  const isHeartLit = useAppSelector((state) => isLiked(state, bookCode, item));
  const isPlusLit = useAppSelector((state) => isViewed(state, bookCode, item));
  const markViewed = useMarkViewed(bookCode);

  const toggleLike = () => {
    const { id, level_code } = item;
    const mark = { isLike: !isHeartLit };
    dispatch(wordRecord.addOrReplace(bookCode, id, mark, level_code));
  };

  return (
    <MarkedRow
      text={item.enTitle}
      meaning={("view_chinese_word" in item && item.view_chinese_word) || item.chTitle}
      isLiked={isHeartLit}
      toggleLike={toggleLike}
      plusColor={isPlusLit ? Colors.themeColor : undefined}
      onOpen={() => {
        dispatch(tellWord({ ...item, book_code: bookCode }));
        markViewed(item);
      }}
    />
  );
}
