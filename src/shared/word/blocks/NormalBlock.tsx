import { StyleSheet, View } from "react-native";
import { GenerateRNOutline } from "@/widgets/markup/GenerateRNOutline";
import { constant } from "@/widgets/theme";
import { Badge } from "./Badge";
import { Card } from "./Card";

type BlockProps = {
  title: string;
  /** Boxes stand between "<" and ">". */
  content: string;
  titleColor?: string;
  /** Of the boxes and of marked words. */
  textColor?: string;
};

/** A card with a title and a text. */
export const NormalBlock = ({ title, content, titleColor, textColor }: BlockProps) => (
  <Card title={title} titleColor={titleColor}>
    <View style={styles.content}>
      <GenerateRNOutline
        content={content}
        startSeparator="<"
        endSeparator=">"
        color={textColor}
      />
    </View>
  </Card>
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
    <Badge sign={sign} color={color} />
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
  row: { flexDirection: "row", alignItems: "baseline", marginLeft: 8, marginBottom: 8 },
  words: { flex: 1 },
});
