import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/widgets/Text";
import { Colors, space, type } from "@/widgets/theme";

type Props = { title: string; children: ReactNode };

/** A setting: its name, and what changes it. */
export const Item = ({ title, children }: Props) => (
  <View style={styles.row}>
    <Text style={styles.title}>{title}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: space.sm,
    minHeight: 48,
  },
  title: { ...type.fs16, flexShrink: 1, lineHeight: 22, color: Colors.darkText },
});
