import { Image, StyleSheet } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import imageAssets from "@/widgets/imageAssets";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, constant, space, type } from "@/widgets/theme";

type Props = {
  text: string;
  style?: StyleProp<ViewStyle>;
  /** Without it the cell only tells something. */
  onPress?: () => void;
  showChevron?: boolean;
};

export const QuestionCell = ({ text, style, onPress, showChevron = false }: Props) => (
  <Press
    accessibilityRole={onPress ? "button" : "text"}
    disabled={!onPress}
    style={[styles.cell, style]}
    onPress={onPress}
  >
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
    {showChevron && (
      <Image
        source={imageAssets.common.chevron.showMore}
        tintColor={constant.LAYER_THREE_GRAY}
        resizeMode="contain"
        style={styles.chevron}
      />
    )}
  </Press>
);

const styles = StyleSheet.create({
  cell: {
    flexDirection: "row",
    alignItems: "center",
    gap: space.sm,
    minHeight: 48,
    borderBottomWidth: 1,
    borderBottomColor: constant.WHITE,
  },
  text: { ...type.fs16, flex: 1, lineHeight: 24, color: Colors.darkText },
  chevron: { width: 14, height: 14 },
});
