import { StyleSheet, View } from "react-native";
import { processLen } from "@/data/textTools";
import { FilledBar } from "@/widgets/FilledBar";
import { Text } from "@/widgets/Text";
import { type } from "@/widgets/theme";

type Props = {
  title: string;
  /** How many questions were answered, and how many of them right. */
  total: number;
  correct: number;
};

export const ResultBar = ({ title, total, correct }: Props) => (
  <View style={styles.row}>
    <Text style={[styles.side, styles.title]}>{title}</Text>
    <FilledBar share={processLen(total, correct)} style={styles.bar} />
    <Text style={styles.side}>{`${correct}/${total}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, width: "90%" },
  side: { ...type.fs16, flex: 1 },
  title: { flex: 1.2, textAlign: "right" },
  bar: { width: "36%", maxWidth: 150 },
});
