import { StyleSheet } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import { Surface } from "@/widgets/Surface";
import { Text } from "@/widgets/Text";
import { Colors, type } from "@/widgets/theme";

type Props = { title?: string; containerStyle?: StyleProp<ViewStyle> };

/** The face of a button in a form's row: a pill. */
export const RoundBtn = ({ title, containerStyle }: Props) => (
  <Surface style={[styles.pill, containerStyle]}>
    <Text style={styles.title}>{title}</Text>
  </Surface>
);

const styles = StyleSheet.create({
  pill: {
    alignItems: "center",
    justifyContent: "center",
    minWidth: 140,
    height: 40,
    paddingHorizontal: 20,
    borderRadius: 20,
    backgroundColor: "#F0F0F0",
  },
  title: { ...type.fs16, color: Colors.darkText },
});
