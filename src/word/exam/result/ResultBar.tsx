import { StyleSheet, View } from "react-native";
import { processLen } from "@/data/textTools";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { constant, type } from "@/widgets/theme";

type Props = {
  title: string;
  /** How many questions were answered, and how many of them right. */
  total: number;
  correct: number;
};

export const ResultBar = ({ title, total, correct }: Props) => (
  <View style={styles.row}>
    <Text style={[styles.side, styles.title]}>{title}</Text>
    <Surface style={styles.trough}>
      <View style={[styles.filling, { width: `${processLen(total, correct) * 100}%` }]} />
    </Surface>
    <Text style={styles.side}>{`${correct}/${total}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: 12, width: "90%" },
  side: { ...type.fs16, flex: 1 },
  title: { flex: 1.2, textAlign: "right" },
  trough: {
    width: "36%",
    maxWidth: 150,
    height: 10,
    borderRadius: 10,
    overflow: "hidden",
  },
  filling: { height: 10, borderRadius: 10, backgroundColor: constant.LAYER_TWO_BLUE },
});
