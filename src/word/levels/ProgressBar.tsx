import { StyleSheet, View } from "react-native";
import { processLen } from "@/data/textTools";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { Colors, constant, space, type } from "@/widgets/theme";

type Props = { words: number; wordsLearned: number };

/** How many words are learned, of all. */
export const ProgressBar = ({ words, wordsLearned }: Props) => (
  <View style={styles.row}>
    <Surface inner style={styles.track}>
      <View
        style={[styles.filling, { width: `${processLen(words, wordsLearned) * 100}%` }]}
      />
    </Surface>
    <Text numberOfLines={1} style={styles.count}>
      {wordsLearned}/{words}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: space.sm, width: "100%" },
  track: { width: "71%", height: 12, borderRadius: 6, overflow: "hidden" },
  filling: { height: "100%", borderRadius: 6, backgroundColor: constant.LAYER_TWO_BLUE },
  count: { ...type.fs14, flex: 1, color: Colors.darkText },
});
