import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { constant } from "@/widgets/theme";

/** Lines on white that run out into a fade, without an ellipsis, where they are too long. */
export const FadingLines = ({ children }: { children: ReactNode }) => (
  <View style={styles.lines}>
    <View style={styles.wide}>{children}</View>
    <LinearGradient
      colors={["#FFFFFF00", constant.WHITE]}
      start={[0, 0]}
      end={[1, 0]}
      style={styles.fade}
    />
  </View>
);

const styles = StyleSheet.create({
  lines: { flex: 1, overflow: "hidden" },
  wide: { width: 1000 },
  fade: {
    position: "absolute",
    top: 0,
    right: 0,
    bottom: 0,
    width: 40,
    pointerEvents: "none",
  },
});
