import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { largestSize } from "@/widgets/fittingSize";
import { Text } from "@/widgets/Text";
import { constant, space } from "@/widgets/theme";
import { StudyText } from "../StudyText";

type Props = {
  word: string;
  phonetic?: string | null;
  /** In the place of `phonetic`, where that is drawn. */
  children?: ReactNode;
};

const sizes = [32, 28, 24, 20, 17];

/** A word in large letters, and beside it how it is pronounced. */
export function WordHead({ word, phonetic, children }: Props) {
  const room = { width: useRoomAcross() - 2 * space.page, height: 160 };

  return (
    <View style={styles.head}>
      <StudyText
        accessibilityRole="header"
        style={{ fontSize: largestSize(word, room, sizes) }}
      >
        {word}
      </StudyText>
      {children ?? <Text style={styles.phonetic}>{phonetic}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: "row", flexWrap: "wrap", alignItems: "baseline", columnGap: 12 },
  phonetic: { fontSize: 18, color: constant.LAYER_ONE_GRAY },
});
