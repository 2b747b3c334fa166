import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/widgets/Text";
import { constant } from "@/widgets/theme";
import { StudyText } from "../StudyText";

type Props = {
  word: string;
  phonetic?: string | null;
  /** In the place of `phonetic`, where that is drawn. */
  children?: ReactNode;
};

/** A word in large letters, and beside it how it is pronounced. */
export const WordHead = ({ word, phonetic, children }: Props) => (
  <View style={styles.head}>
    <StudyText accessibilityRole="header" style={styles.word}>
      {word}
    </StudyText>
    {children ?? <Text style={styles.phonetic}>{phonetic}</Text>}
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: 12 },
  word: { fontSize: 32 },
  phonetic: { fontSize: 18, color: constant.LAYER_ONE_GRAY },
});
