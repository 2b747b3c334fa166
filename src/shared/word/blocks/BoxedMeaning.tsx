import { StyleSheet, View } from "react-native";
import { Text } from "@/widgets/Text";

type Props = {
  /** Parts of speech, each in a box. */
  labels: readonly string[];
  meaning: string;
  color: string;
};

/** What a Japanese or a Korean word means. */
export const BoxedMeaning = ({ labels, meaning, color }: Props) => (
  <View style={styles.row}>
    {labels.map((label, index) => (
      <Text key={index} style={[styles.label, { color, borderColor: color }]}>
        {label}
      </Text>
    ))}
    <Text style={styles.meaning}>{meaning}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "flex-start", gap: 4, maxWidth: "100%" },
  label: {
    flexShrink: 0,
    minWidth: 28,
    paddingHorizontal: 3,
    borderWidth: 1,
    textAlign: "center",
    fontSize: 18,
    lineHeight: 26,
  },
  meaning: { flexShrink: 1, marginLeft: 4, fontSize: 18, lineHeight: 28 },
});
