import { StyleSheet, View } from "react-native";
import { processLen } from "@/data/textTools";

/** How far an exam is, along the upper edge of its questions. */
export const ExamProgress = ({ total, done }: { total: number; done: number }) => (
  <View
    accessibilityRole="progressbar"
    aria-valuemin={0}
    aria-valuemax={total}
    aria-valuenow={done}
  >
    <View style={[styles.done, { width: `${processLen(total, done) * 100}%` }]} />
  </View>
);

const styles = StyleSheet.create({
  done: { height: 8, backgroundColor: "#BFD5F2" },
});
