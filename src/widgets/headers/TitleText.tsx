import { StyleSheet } from "react-native";
import type { StyleProp, TextStyle } from "react-native";
import { useRoomAcross } from "../DeviceDimensions";
import { fittingSize } from "../fittingSize";
import { Text } from "../Text";
import { constant } from "../theme";
import { titleLine } from "./titleLine";

type Props = {
  text: string;
  /** How wide all else in the header is, with the longest way back: "< Quay lại". */
  widthBeside: number;
  style?: StyleProp<TextStyle>;
};

/** A header's title, on one line. A long one is smaller. */
export const TitleText = ({ text, widthBeside, style }: Props) => {
  const room = {
    width: useRoomAcross() * 0.9 - widthBeside,
    height: titleLine.lineHeight,
  };
  return (
    <Text
      accessibilityRole="header"
      numberOfLines={1}
      style={[styles.title, { fontSize: fittingSize(text, room, sizes) }, style]}
    >
      {text}
    </Text>
  );
};

const sizes = [titleLine.fontSize, 16, 14];

const styles = StyleSheet.create({
  title: { ...titleLine, fontWeight: "700", color: constant.WHITE },
});
