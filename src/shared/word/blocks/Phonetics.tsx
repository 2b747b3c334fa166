import { StyleSheet, View } from "react-native";
import {
  replacePhonetic,
  replacePhoneticOrigin,
} from "@/widgets/phonetics/replacePhonetic";

type Props = {
  word: { phonetic_kk?: string | null; phonetic_uk?: string | null };
  isSmall?: boolean;
  /** The British transcription is drawn like the American one, else it is text. */
  isAllDrawn?: boolean;
};

/** How an English word is pronounced. */
export function Phonetics({
  word: { phonetic_kk, phonetic_uk },
  isSmall,
  isAllDrawn,
}: Props) {
  const scale = isSmall ? 0.23 : 0.33;

  return (
    <View style={[styles.row, !isSmall && styles.lower]}>
      {phonetic_kk && replacePhonetic(phonetic_kk, scale)}
      {phonetic_kk && phonetic_uk && replacePhonetic("/", scale)}
      {phonetic_uk &&
        (isAllDrawn ? replacePhonetic : replacePhoneticOrigin)(phonetic_uk, scale)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: 4,
    maxWidth: "100%",
  },
  /** Puts it on one line with a large word. */
  lower: { top: 5 },
});
