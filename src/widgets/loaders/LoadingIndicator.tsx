import { StyleSheet, View } from "react-native";
import type { StyleProp, ViewStyle } from "react-native";
import { Colors } from "../theme";
import { Spinner } from "./Spinner";

type Props = {
  show?: boolean;
  /** Of the area in whose middle it turns: the whole parent, when left out. */
  containerStyle?: StyleProp<ViewStyle>;
  themeColor?: string;
  size?: number;
};

/** Turns over a screen, or in a part of it, while that loads. */
export const LoadingIndicator = ({
  show = true,
  containerStyle = StyleSheet.absoluteFill,
  themeColor = Colors.themeColor,
  size = 60,
}: Props) =>
  show ? (
    <View style={[styles.middle, containerStyle]}>
      <Spinner size={size} thickness={5} color={themeColor} duration={1800} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  middle: { alignItems: "center", justifyContent: "center" },
});
