import { Image, StyleSheet, View } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import { useTranslate } from "@/i18n/LocalizationProvider";
import imageAssets from "@/widgets/imageAssets";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, constant, PageDimensions } from "@/widgets/theme";

type Props = {
  title: string;
  /** Adds a "More". */
  onShowMore?: () => void;
  themeColor?: string;
  style?: StyleProp<ViewStyle>;
};

/** The title row of a section. */
export const CategoryHeader = ({
  title,
  onShowMore,
  themeColor = Colors.themeColor,
  style,
}: Props) => (
  <View style={[styles.row, { borderColor: themeColor }, style]}>
    <Text accessibilityRole="header" style={[styles.title, { color: themeColor }]}>
      {title}
    </Text>
    {onShowMore && <MoreButton onPress={onShowMore} />}
  </View>
);

export function MoreButton({ onPress }: { onPress: () => void }) {
  const { translations } = useTranslate();

  return (
    <Press hitSlop={12} style={styles.more} onPress={onPress}>
      <Text style={styles.moreText}>{translations["Homepage.Component.More"]}</Text>
      <Image
        source={imageAssets.common.chevron.showMore}
        tintColor={constant.GRAY_TEXT}
        style={styles.chevron}
      />
    </Press>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "stretch",
    justifyContent: "space-between",
    minHeight: 36,
    marginHorizontal: PageDimensions.horizontalMargin,
    borderBottomWidth: 0.33,
  },
  title: { flexShrink: 1, fontSize: 16, fontWeight: "bold" },
  more: { flexDirection: "row", alignItems: "center", minHeight: 28 },
  moreText: { fontSize: 13, color: constant.GRAY_TEXT },
  chevron: { width: 13, height: 13 },
});
