import { StyleSheet, View } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import { Surface } from "./Surface";
import { constant } from "./theme";

type Props = {
  /** How far it is filled, 0 to 1. */
  share: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
};

/** A soft trough, filled from the left. */
export const FilledBar = ({ share, color = constant.LAYER_TWO_BLUE, style }: Props) => (
  <Surface style={[styles.trough, style]}>
    <View
      style={[styles.filling, { width: `${share * 100}%`, backgroundColor: color }]}
    />
  </Surface>
);

const styles = StyleSheet.create({
  trough: { height: 10, borderRadius: 10, overflow: "hidden" },
  filling: { height: "100%", borderRadius: 10 },
});
