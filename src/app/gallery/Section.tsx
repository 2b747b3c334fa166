import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { Text } from "@/widgets/Text";
import { colors, space, type } from "@/widgets/theme";

type Props = { title: string; children: ReactNode; isColumn?: boolean };

export const Section = ({ title, children, isColumn }: Props) => (
  <View style={styles.section}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <View style={isColumn ? styles.column : styles.row}>{children}</View>
  </View>
);

/** One part in one state, with its name below. */
export const Example = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={styles.example}>
    {children}
    <Text style={styles.name}>{name}</Text>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: space.md, paddingHorizontal: space.page },
  title: { ...type.fs18B, color: colors.text },
  row: { flexDirection: "row", flexWrap: "wrap", gap: space.md, alignItems: "flex-end" },
  column: { gap: space.md },
  example: { alignItems: "center", gap: space.sm },
  name: { ...type.fs10, color: colors.gray01 },
});
