import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { constant } from "@/widgets/theme";

type Props = {
  /** 0 to 1. */
  progress: number;
  color?: string;
};

export function ProgressBar({ progress, color = constant.LAYER_TWO_BLUE }: Props) {
  const shown = useSharedValue(progress);

  useEffect(() => {
    shown.value = withTiming(progress);
  }, [progress, shown]);

  const filling = useAnimatedStyle(() => ({
    transform: [{ translateX: `${(shown.value - 1) * 100}%` }],
  }));

  return (
    <View
      accessibilityRole="progressbar"
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.trunc(progress * 100)}
      style={[styles.bar, { borderColor: color }]}
    >
      <Animated.View style={[styles.filling, { backgroundColor: color }, filling]} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: "76%",
    height: 17,
    borderWidth: 2,
    borderRadius: 20,
    backgroundColor: constant.WHITE,
    overflow: "hidden",
  },
  filling: { flex: 1 },
});
