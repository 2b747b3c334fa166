import { StyleSheet } from "react-native";
import { Text } from "@/widgets/Text";

type Props = { sign?: string | null; color: string };

/** A short sign on colour before a line: "Syn.", "て". */
export const Badge = ({ sign, color }: Props) =>
  sign ? <Text style={[styles.badge, { backgroundColor: color }]}>{sign}</Text> : null;

const styles = StyleSheet.create({
  badge: {
    minWidth: 22,
    paddingHorizontal: 4,
    borderRadius: 11,
    overflow: "hidden",
    textAlign: "center",
    fontSize: 14,
    lineHeight: 22,
    color: "white",
  },
});
