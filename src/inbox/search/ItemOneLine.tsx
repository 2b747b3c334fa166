import { StyleSheet } from "react-native";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors, space, type as textType } from "@/widgets/theme";
import { BookPicture } from "./BookPicture";
import type { FoundBook } from "./findBooks";

type Props = {
  text: string;
  type: FoundBook["type"];
  url: string | null;
  click: () => void;
};

/** A book in one row: what was found, or opened before. */
export const ItemOneLine = ({ text, type, url, click }: Props) => (
  <Press accessibilityLabel={text} style={styles.row} onPress={click}>
    <BookPicture type={type} url={url} size={60} />
    <Text numberOfLines={2} style={styles.text}>
      {text}
    </Text>
  </Press>
);

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    gap: space.md,
    height: 76,
  },
  text: { ...textType.fs16, flex: 1, lineHeight: 22, color: Colors.darkText },
});
