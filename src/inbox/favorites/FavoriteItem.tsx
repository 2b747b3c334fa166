import type { ItemsFavoriteRow } from "@/shared/hearts/ItemsFavorite";
import { useItemsFavorite } from "@/shared/hearts/useItemsFavorite";
import { MarkedRow } from "./MarkedRow";

type Props = { item: ItemsFavoriteRow; onOpen: () => void };

/** A marked sentence. */
export function FavoriteItem({ item, onOpen }: Props) {
  const { content, translate } = item;
  const { isItemsFavorite, toggleItemsFavorite } = useItemsFavorite({
    ...item,
    code: item.book_code,
  });

  return (
    <MarkedRow
      text={content}
      meaning={translate}
      isLiked={isItemsFavorite(content)}
      toggleLike={() => toggleItemsFavorite(content, translate)}
      onOpen={onOpen}
    />
  );
}
