import { StyleSheet, View } from "react-native";
import { Text } from "@/widgets/Text";
import { Colors, colors, space, type } from "@/widgets/theme";

type Props = { label: string; value?: string | null };

export const InfoLine = ({ label, value }: Props) => (
  <View style={styles.line}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: {
    flexDirection: "row",
    justifyContent: "space-between",
    gap: space.md,
    paddingVertical: space.sm,
  },
  label: { ...type.fs14, lineHeight: 20, flexShrink: 0, color: colors.gray01 },
  value: {
    ...type.fs14,
    lineHeight: 20,
    flexShrink: 1,
    textAlign: "right",
    color: Colors.darkText,
  },
});
