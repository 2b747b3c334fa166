import { StyleSheet } from "react-native";
import { Text } from "@/widgets/Text";
import { constant, space, type } from "@/widgets/theme";

/** Heads a block of the start page. */
export const BlockTitle = ({ text }: { text: string }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {text}
  </Text>
);

const styles = StyleSheet.create({
  title: {
    ...type.fs18B,
    marginTop: space.lg,
    marginBottom: space.sm,
    color: constant.THEME_COLOR,
  },
});
