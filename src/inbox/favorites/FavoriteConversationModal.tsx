import { goTo } from "@/kit/navigation";
import type { Product } from "@/data/catalogue";
import type { ItemsFavoriteRow } from "@/shared/hearts/ItemsFavorite";
import { FavoriteItem } from "./FavoriteItem";
import { FavoriteSheet } from "./FavoriteSheet";

type Props = {
  modalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
  favoriteData: ItemsFavoriteRow[];
  bookItem?: Product;
};

/** The marked sentences of a conversation book. */
export function FavoriteConversationModal({
  modalVisible,
  setModalVisible,
  favoriteData,
  bookItem,
}: Props) {
  const openList = (item: ItemsFavoriteRow) => {
    setModalVisible(false);
    goTo("SentenceList", {
      bookCode: item.book_code,
      chapterCode: item.chapter_code,
      contentsCode: item.contents_code,
      language: bookItem?.filter?.lang ?? "",
    });
  };

  return (
    <FavoriteSheet
      isOpen={modalVisible}
      onClose={() => setModalVisible(false)}
      closesBeside={false}
      title={bookItem?.name ?? ""}
      items={favoriteData}
      keyOf={({ id }) => String(id)}
      renderItem={(item) => <FavoriteItem item={item} onOpen={() => openList(item)} />}
    />
  );
}
