import { StyleSheet, View } from "react-native";
import type { NewBookNotice } from "@/data/NotifyService";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { RemoteImage } from "@/widgets/pictures/RemoteImage";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, colors, constant, space, type } from "@/widgets/theme";
import { FadingLines } from "./FadingLines";

type Props = { notice: NewBookNotice; onPress: () => void };

/** A new book. Its cover lies over the row's left edge. */
export function NoticeRow({ notice, onPress }: Props) {
  const { translations } = useTranslate();
  const isDisc = notice.area === "kiv";

  return (
    <Press accessibilityLabel={notice.title ?? ""} style={styles.row} onPress={onPress}>
      <View style={[styles.cover, isDisc && styles.disc]}>
        <RemoteImage
          uri={(isDisc && notice.coverURL) || notice.imgURL}
          style={[styles.picture, isDisc && styles.disc]}
        />
      </View>
      <FadingLines>
        <Text numberOfLines={1} style={styles.title}>
          {notice.title}
        </Text>
        <Text numberOfLines={1} style={styles.note}>
          {translations["Notification.Screen.Author"]}
          {notice.author}
        </Text>
        <Text numberOfLines={1} style={styles.note}>
          {translations["Notification.Screen.Publication"]}
          {notice.publishDate}
        </Text>
      </FadingLines>
    </Press>
  );
}

const cover = 74;

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    minHeight: cover,
    marginLeft: 35,
    marginRight: space.page,
    paddingVertical: 5,
    paddingLeft: cover - 30 + 12,
    borderRadius: 8,
    backgroundColor: constant.WHITE,
  },
  cover: {
    position: "absolute",
    left: -30,
    width: cover,
    height: cover,
    borderWidth: 2,
    borderColor: constant.WHITE,
    borderRadius: 4,
    backgroundColor: constant.WHITE,
    boxShadow: "0 2px 5px #00000033",
  },
  picture: { flex: 1, borderRadius: 3 },
  disc: { borderRadius: cover / 2 },
  title: { ...type.fs16, lineHeight: 24, color: Colors.darkText },
  note: { ...type.fs14, lineHeight: 20, color: colors.gray01 },
});
