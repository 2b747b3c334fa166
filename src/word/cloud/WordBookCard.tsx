import { useEffect, useRef } from "react";
import { Image, StyleSheet, View } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import { goTo } from "@/kit/navigation";
import { useAppDispatch } from "@/kit/store";
import downloads from "@/assets/screen/Word/word_icon_download.png";
import type { WordBookRow } from "@/data/Book";
import { numAddComma } from "@/data/textTools";
import { ImageDefaultBackground } from "@/shared/catalogue/products/ImageDefaultBackground";
import { MyFavoriteHeart } from "@/shared/catalogue/products/Heart";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { useAlert } from "@/i18n/useAlert";
import { actions as wordBook } from "@/shared/wordBooks/state";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { Press } from "@/widgets/Press";
import { FlatList } from "@/widgets/scrolling";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { colors, type } from "@/widgets/theme";

type Props = {
  data: WordBookRow[];
  containerStyle?: StyleProp<ViewStyle>;
  /** The learner's own books: a long press offers to remove one. */
  myCloud?: boolean;
};

/** Word books side by side. */
export function WordBookCard({ data, containerStyle, myCloud }: Props) {
  const row = useRef<FlatList<WordBookRow>>(null);
  const removeBook = useBookRemoval();
  const paddingHorizontal = useRoomAcross() * 0.05;

  useEffect(() => row.current?.scrollToOffset({ offset: 0, animated: false }), [data]);

  return (
    <FlatList
      ref={row}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      initialNumToRender={2}
      style={containerStyle}
      contentContainerStyle={[styles.row, { paddingHorizontal }]}
      data={data}
      keyExtractor={({ code }) => code}
      renderItem={({ item }) => (
        <Card book={item} onLongPress={myCloud ? () => removeBook(item) : undefined} />
      )}
    />
  );
}

/** Asks before it removes a book: in Chinese, whatever the app speaks. */
function useBookRemoval() {
  const dispatch = useAppDispatch();
  const alertAction = useAlert();

  return ({ code, slogan }: WordBookRow) =>
    alertAction({
      title: "提醒",
      content: `是否要移除「${slogan}」？`,
      cancelPress: null,
      confirmPress: () => dispatch(wordBook.deleteWordBook(code)),
    });
}

type CardProps = { book: WordBookRow; onLongPress?: () => void };

function Card({ book, onLongPress }: CardProps) {
  const { translations } = useTranslate();
  const width = useRoomAcross() * 0.7;
  const cover = width - 4;

  return (
    <Surface style={[styles.card, { width, height: width + 88 }]}>
      <Press
        accessibilityLabel={book.slogan}
        style={StyleSheet.absoluteFill}
        onPress={() => goTo("BookDetail", { data: book })}
        onLongPress={onLongPress}
      />
      <ImageDefaultBackground
        uri={book.image_url}
        resizeMode="stretch"
        style={[styles.cover, { width: cover, height: cover }]}
      />
      <View style={[styles.foot, { top: cover - 36, width: cover }]}>
        <View style={styles.downloads}>
          <Image source={downloads} tintColor="white" style={styles.icon} />
          <Text style={styles.count}>{numAddComma(book.download_times ?? 0)}</Text>
        </View>
        <MyFavoriteHeart code={book.code} type="word" />
      </View>
      <Text numberOfLines={1} style={styles.title}>
        {book.slogan}
      </Text>
      <View style={styles.about}>
        <Text numberOfLines={2} style={styles.description}>
          {book.description}
        </Text>
        <NeumorphismButton
          text={translations["Word.BookDetail.StartLearn"]}
          fontSize={12}
          height={30}
          neomorphStyle={styles.button}
          onPress={() => goTo("BookDetail", { data: book, triggerOnPress: true })}
        />
      </View>
    </Surface>
  );
}

const styles = StyleSheet.create({
  // The shadows of the cards need room too.
  row: { gap: 12, paddingVertical: 8 },
  card: {
    alignItems: "center",
    padding: 2,
    borderRadius: 10,
    pointerEvents: "box-none",
  },
  cover: {
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    pointerEvents: "none",
  },
  foot: {
    position: "absolute",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    height: 36,
    paddingHorizontal: 8,
    pointerEvents: "box-none",
  },
  downloads: {
    flexDirection: "row",
    alignItems: "center",
    gap: 4,
    pointerEvents: "none",
  },
  icon: { width: 14, height: 14 },
  count: { ...type.fs14, color: "white" },
  title: {
    ...type.fs16B,
    alignSelf: "stretch",
    marginTop: 8,
    marginHorizontal: 10,
    color: colors.text,
    pointerEvents: "none",
  },
  about: {
    flex: 1,
    flexDirection: "row",
    alignItems: "flex-end",
    alignSelf: "stretch",
    gap: 8,
    marginHorizontal: 10,
    marginBottom: 10,
    pointerEvents: "box-none",
  },
  description: {
    ...type.fs12,
    flex: 1,
    lineHeight: 17,
    color: colors.gray01,
    pointerEvents: "none",
  },
  button: { minWidth: 72, paddingHorizontal: 8, borderRadius: 15 },
});
