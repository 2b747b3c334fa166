import { StyleSheet, View } from "react-native";
import {
  replacePhonetic,
  replacePhoneticOrigin,
} from "@/widgets/phonetics/replacePhonetic";
import type { DailyWord } from "./dailyWord";

type Props = {
  word: Pick<DailyWord, "phonetic_kk" | "phonetic_uk">;
  isSmall?: boolean;
};

export function Phonetics({ word: { phonetic_kk, phonetic_uk }, isSmall }: Props) {
  const scale = isSmall ? 0.23 : 0.33;

  return (
    <View style={[styles.row, !isSmall && styles.lower]}>
      {phonetic_kk && replacePhonetic(phonetic_kk, scale)}
      {phonetic_kk && phonetic_uk && replacePhonetic("/", scale)}
      {phonetic_uk && replacePhoneticOrigin(phonetic_uk, scale)}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", columnGap: 4 },
  /** Puts it on one line with a large word. */
  lower: { top: 5 },
});
