import { StyleSheet, View } from "react-native";
import { attempt } from "@/kit/failure";
import { loadedFor } from "@/kit/loaded";
import { useAppDispatch, useAppSelector } from "@/kit/store";
import type { Product } from "@/data/catalogue";
import { addLogs } from "@/data/client/device";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { actions as hearts } from "@/shared/hearts/state";
import { FavoriteWordDetailModal } from "@/shared/word/popup/FavoriteWordDetailModal";
import { useWordBookNav } from "@/shared/word/popup/useWordBookNav";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { ReadFailed } from "@/widgets/ReadFailed";
import { Colors, constant, space, type } from "@/widgets/theme";
import { FavoriteSheet } from "./FavoriteSheet";
import { WordsItem } from "./WordsItem";

type Props = {
  modalVisible: boolean;
  setModalVisible: (isVisible: boolean) => void;
  bookItem?: Product;
};

/** The marked words of a book, and the way into it. */
export function FavoriteWordModal({ modalVisible, setModalVisible, bookItem }: Props) {
  const { translations } = useTranslate();
  const dispatch = useAppDispatch();
  const { getBookThenGoNav } = useWordBookNav();
  const { id: bookCode = "", name = "" } = bookItem ?? {};
  const words = loadedFor(
    useAppSelector((state) => state.favorite.words),
    bookCode,
  );

  const load = () => void dispatch(hearts.fetchFavoriteBookWords(bookCode));

  const openBook = () => {
    setModalVisible(false);
    void addLogs({
      endpoint: "FavoriteWordModal_onPress_getBookThenGoNav",
      request_body: `bookTitle: ${name}, bookCode: ${bookCode}`,
    });
    attempt(getBookThenGoNav(bookCode));
  };

  return (
    <FavoriteSheet
      isOpen={modalVisible}
      onClose={() => setModalVisible(false)}
      title={name}
      items={words.data ?? undefined}
      failure={
        words.status === "failed" ? (
          <ReadFailed of={{ ...words, load }} themeColor={Colors.themeColor} />
        ) : null
      }
      keyOf={({ word_code }) => word_code}
      renderItem={(item) => <WordsItem item={item} bookCode={bookCode} />}
      over={<FavoriteWordDetailModal setFavoriteModalVisible={setModalVisible} />}
    >
      <View style={styles.foot}>
        <NeumorphismButton
          text={translations["Favorite.Word.ViewBook"]}
          textStyle={styles.text}
          neomorphStyle={styles.button}
          onPress={openBook}
        />
      </View>
    </FavoriteSheet>
  );
}

const styles = StyleSheet.create({
  foot: { alignItems: "center", padding: space.md },
  button: {
    minWidth: 180,
    height: 44,
    paddingHorizontal: space.lg,
    borderRadius: 22,
    backgroundColor: Colors.themeColor,
  },
  text: { ...type.fs16B, color: constant.WHITE },
});
