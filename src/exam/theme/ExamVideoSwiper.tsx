import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { goTo } from "@/kit/navigation";
import type { Product } from "@/data/catalogue";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { MyFavoriteHeart } from "@/shared/catalogue/products/Heart";
import { NeumorphismButton } from "@/widgets/buttons/NeumorphismButton";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { ScrollView } from "@/widgets/scrolling";
import { SlideTrack } from "@/widgets/SlideTrack";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { Colors, colors, constant, space, type } from "@/widgets/theme";

/** Exam books as cards to be swiped through, one at a time. */
export function ExamVideoSwiper({ books }: { books: Product[] }) {
  const [current, setCurrent] = useState(0);
  const width = useRoomAcross() * 0.92;

  return (
    <View style={[styles.swiper, { width }]}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) =>
          setCurrent(Math.round(nativeEvent.contentOffset.x / width))
        }
      >
        {books.map((book) => (
          <View key={book.id} style={[styles.place, { width }]}>
            <Card book={book} />
          </View>
        ))}
      </ScrollView>
      {books.length > 1 && (
        <SlideTrack
          place={current}
          count={books.length}
          width={24}
          color={constant.EXAM_SWIPER_BAR_DARK_COLOR}
          trackColor={constant.EXAM_SWIPER_BAR_LIGHT_COLOR}
        />
      )}
    </View>
  );
}

function Card({ book }: { book: Product }) {
  const { translations } = useTranslate();

  return (
    <Surface style={styles.card}>
      <View>
        <RemoteImage uri={book.imageUrl} resizeMode="cover" style={styles.picture} />
        <MyFavoriteHeart code={book.id} type="exam" style={styles.heart} />
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={2} style={styles.name}>
          {book.name}
        </Text>
        <NeumorphismButton
          text={translations["Exam.VideoSwiper.DetailIntroduce"]}
          neomorphStyle={styles.button}
          textStyle={styles.buttonText}
          onPress={() => goTo("ExamBookDetailScreen", { bookData: book })}
        />
        <Text style={styles.count}>
          {`${book.downloadCount ?? 0}${translations["Common.Book.Times"]}`}
        </Text>
      </View>
    </Surface>
  );
}

const styles = StyleSheet.create({
  swiper: { alignSelf: "center", gap: space.sm },
  place: { padding: space.xs },
  card: { flexDirection: "row", gap: space.md, padding: space.sm, borderRadius: 8 },
  picture: { width: 128, height: 128, borderRadius: 6 },
  texts: { flex: 1, justifyContent: "space-between" },
  name: { ...type.fs16, lineHeight: 22, color: Colors.darkText },
  button: {
    alignSelf: "flex-start",
    height: 36,
    paddingHorizontal: 14,
    borderRadius: 18,
  },
  buttonText: { ...type.fs14, color: constant.LAYER_TWO_BLUE },
  heart: { position: "absolute", right: 0, bottom: 0 },
  count: { ...type.fs12, color: colors.gray01 },
});
