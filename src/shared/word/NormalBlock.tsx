import { StyleSheet, View } from "react-native";
import { GenerateRNOutline } from "@/widgets/markup/GenerateRNOutline";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { blockStyles } from "./blockStyles";

type BlockProps = {
  title: string;
  /** Boxes stand between "<" and ">". */
  content: string;
  titleColor?: string;
  /** Of the boxes and of marked words. */
  textColor?: string;
};

/** A card with a title and a text. */
export const NormalBlock = ({
  title,
  content,
  titleColor = constant.WORD_TITLE_TEXT_COLOR,
  textColor,
}: BlockProps) => (
  <View style={blockStyles.card}>
    <Text style={[blockStyles.title, { color: titleColor }]}>{title}</Text>
    <View style={styles.content}>
      <GenerateRNOutline
        content={content}
        startSeparator="<"
        endSeparator=">"
        color={textColor}
      />
    </View>
  </View>
);

type OtherWordsProps = {
  /** On a badge: "Syn." */
  sign?: string | null;
  content: string;
  color?: string;
};

/** Words of the same or of the opposite meaning. */
export const OtherWords = ({
  sign,
  content,
  color = constant.LAYER_TWO_BLUE,
}: OtherWordsProps) => (
  <View style={styles.row}>
    {sign ? <Text style={[styles.badge, { backgroundColor: color }]}>{sign}</Text> : null}
    <View style={styles.words}>
      <GenerateRNOutline
        content={content}
        startSeparator="<"
        endSeparator=">"
        color={color}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  content: { marginLeft: 10, marginBottom: 8 },
  row: { flexDirection: "row", marginLeft: 8, marginBottom: 8 },
  badge: {
    alignSelf: "flex-start",
    minWidth: 22,
    paddingHorizontal: 4,
    borderRadius: 11,
    overflow: "hidden",
    textAlign: "center",
    fontSize: 14,
    lineHeight: 22,
    color: "white",
  },
  words: { flex: 1 },
});
