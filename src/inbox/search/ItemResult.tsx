import { Image, StyleSheet, View } from "react-native";
import download from "@/assets/screen/Search/kiv_icon_download_orange.png";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { ItemsIsLike } from "@/shared/hearts/ItemsIsLike";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, colors, space, type } from "@/widgets/theme";
import { BookPicture } from "./BookPicture";
import type { FoundBook } from "./findBooks";

/** A book with how often it was fetched, and its heart. */
export function ItemResult({ item, click }: { item: FoundBook; click: () => void }) {
  const { translations } = useTranslate();

  return (
    <View testID={item.code + item.type} style={styles.cell}>
      <Press accessibilityLabel={item.slogan} style={styles.book} onPress={click}>
        <BookPicture type={item.type} url={item.img_path} size={80} />
        <Text numberOfLines={2} style={styles.title}>
          {item.slogan}
        </Text>
      </Press>
      <View style={styles.marks}>
        <View style={styles.count}>
          <Image source={download} />
          <Text style={styles.times}>
            {item.download_times ?? 0}
            {translations["Common.Book.Times"]}
          </Text>
        </View>
        <ItemsIsLike code={item.code} type={item.type} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, height: 104 },
  book: { flex: 1, flexDirection: "row", alignItems: "center", gap: space.md },
  title: {
    ...type.fs16,
    flex: 1,
    alignSelf: "flex-start",
    marginTop: 12,
    lineHeight: 22,
    color: Colors.darkText,
  },
  marks: {
    position: "absolute",
    right: 0,
    bottom: 8,
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    pointerEvents: "box-none",
  },
  count: { alignItems: "center", gap: 2, pointerEvents: "none" },
  times: { ...type.fs10, color: colors.gray01 },
});
