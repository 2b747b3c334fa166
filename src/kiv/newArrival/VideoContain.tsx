import { StyleSheet, View } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { stillRatio } from "@/shared/catalogue/products/productSizes";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Press } from "@/widgets/Press";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { Colors, colors, type } from "@/widgets/theme";
import { convertTime } from "@/widgets/time";
import { useOpenVideo } from "../useOpenVideo";
import type { ShownBook } from "./newArrivals";

/** Videos worth a look, each with the book that it belongs to. */
export const VideoContain = ({ books }: { books: ShownBook[] }) =>
  books.map((book) => <VideoCard key={book.code} book={book} />);

function VideoCard({ book }: { book: ShownBook }) {
  const { translations } = useTranslate();
  const openVideo = useOpenVideo();
  const { code: bookCode, slogan, language_name, tags } = book;

  const open = () =>
    openVideo({
      videoUrl: book.video_url ?? "",
      bookCode,
      previousScreen: "VideoContain",
      introduceBtnOnPress: (video) => video.replaceWith("ShopGuide", { bookCode }),
    });

  return (
    <Surface style={styles.card}>
      <Text accessibilityRole="header" style={styles.title}>
        {translations["KIV.BlockVideo.WorthTitle"]}...
      </Text>
      <Press
        accessibilityLabel={`${slogan} ${convertTime(book.playtime ?? 0)}`}
        style={styles.still}
        onPress={open}
      >
        <RemoteImage
          uri={book.video_img_url}
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
        />
        <View style={styles.badge}>
          <Text style={styles.time}>{convertTime(book.playtime ?? 0)}</Text>
        </View>
      </Press>
      <View style={styles.foot}>
        <RemoteImage uri={book.voice_img_url} style={styles.cover} />
        <View style={styles.text}>
          <Text numberOfLines={1} style={styles.slogan}>
            {slogan}
          </Text>
          <Text numberOfLines={1} style={styles.about}>
            {language_name} / {tags}
          </Text>
        </View>
      </View>
    </Surface>
  );
}

const styles = StyleSheet.create({
  card: { padding: 8, gap: 8, borderRadius: 6 },
  title: { ...type.fs16B, color: Colors.kivTheme },
  still: {
    aspectRatio: stillRatio,
    borderRadius: 4,
    overflow: "hidden",
    backgroundColor: Colors.neomorph.dark,
  },
  badge: {
    position: "absolute",
    right: 0,
    bottom: 0,
    paddingHorizontal: 8,
    paddingVertical: 4,
    backgroundColor: "#00000080",
  },
  time: { fontSize: 16, color: "white" },
  foot: { flexDirection: "row", alignItems: "center", gap: 10 },
  cover: { width: 50, height: 50, borderRadius: 4 },
  text: { flex: 1, gap: 6 },
  slogan: { fontSize: 13, color: Colors.darkText },
  about: { fontSize: 11, color: colors.gray01 },
});
