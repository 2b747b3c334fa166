import { Image, StyleSheet } from "react-native";
import chevron from "@/assets/screen/Exam/test_icon_arrowdown.png";
import { Press } from "@/widgets/Press";
import { Text } from "@/widgets/Text";
import { Colors } from "@/widgets/theme";

type Props = {
  title: string;
  onPress: () => void;
  /** A chevron says that more will show below. */
  expands?: boolean;
};

export const PillButton = ({ title, onPress, expands }: Props) => (
  <Press style={styles.pill} onPress={onPress}>
    <Text style={styles.title}>{title}</Text>
    {expands && <Image source={chevron} style={styles.chevron} />}
  </Press>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: "row",
    alignItems: "center",
    alignSelf: "center",
    justifyContent: "center",
    gap: 8,
    minWidth: 104,
    height: 36,
    paddingHorizontal: 20,
    borderRadius: 30,
    backgroundColor: Colors.wordTheme,
  },
  title: { fontSize: 14, fontWeight: "bold", color: "white" },
  chevron: { width: 12, height: 7 },
});
