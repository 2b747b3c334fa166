import { StyleSheet } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import Animated from "react-native-reanimated";
import { Colors } from "../theme";
import { Spinner } from "./Spinner";

type Props = {
  show?: boolean;
  /** Of the area in whose middle it turns: the whole parent, when left out. */
  containerStyle?: StyleProp<ViewStyle>;
  themeColor?: string;
  size?: number;
};

/** The sign appears after a moment: where something loads at once, it would only flash. */
const comesLate = {
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationDelay: 300,
  animationDuration: 200,
  animationFillMode: "backwards",
} as const;

/** Turns over a screen, or a part of one, while its content loads. */
export const LoadingIndicator = ({
  show = true,
  containerStyle = StyleSheet.absoluteFill,
  themeColor = Colors.themeColor,
  size = 60,
}: Props) =>
  show ? (
    <Animated.View style={[styles.middle, comesLate, containerStyle]}>
      <Spinner size={size} thickness={5} color={themeColor} duration={1800} />
    </Animated.View>
  ) : null;

const styles = StyleSheet.create({
  middle: { alignItems: "center", justifyContent: "center" },
});
