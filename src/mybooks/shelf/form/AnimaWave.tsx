import { useEffect } from "react";
import { StyleSheet, View } from "react-native";
import Animated, {
  cancelAnimation,
  interpolate,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import type { SharedValue } from "react-native-reanimated";
import { constant } from "@/widgets/theme";

/**
 * The heights of a bar: at the start, at the turn and at the end. `middle` is the moment of the
 * turn, from 0 to 1.
 */
type Bar = [middle: number, first: number, peak: number, last: number];

const bars: Bar[] = [
  [0.5, 0.2, 0.8, 0.3],
  [0.3, 0.3, 0.9, 0.2],
  [0.5, 0.4, 0.7, 0.3],
  [0.6, 0.6, 0.2, 0.5],
  [0.7, 0.5, 0.9, 0.4],
  [0.3, 0.3, 0.7, 0.2],
  [0.6, 0.7, 0.2, 0.6],
  [0.5, 0.3, 0.8, 0.2],
  [0.3, 0.8, 0.2, 0.9],
  [0.25, 0.2, 0.8, 0.3],
  [0.5, 0.8, 0.3, 0.7],
  [0.6, 0.3, 0.9, 0.2],
  [0.7, 0.5, 0.8, 0.4],
  [0.4, 0.6, 0.1, 0.5],
  [0.6, 0.3, 0.9, 0.2],
];

/** Bars that dance while `play` holds. They stand still when the phone asks for less motion. */
export function AnimaWave({ play }: { play: boolean }) {
  const isStill = useReducedMotion();
  const time = useSharedValue(0);

  useEffect(() => {
    if (!play || isStill) return;
    time.value = 0;
    time.value = withRepeat(withTiming(1, { duration: 700 }), -1);
    return () => cancelAnimation(time);
  }, [isStill, play, time]);

  return (
    <View style={styles.wave}>
      {bars.map((bar, place) => (
        <WaveBar key={place} time={time} bar={bar} />
      ))}
    </View>
  );
}

type WaveBarProps = { time: SharedValue<number>; bar: Bar };

function WaveBar({ time, bar: [middle, ...heights] }: WaveBarProps) {
  const height = useAnimatedStyle(() => ({
    transform: [{ scaleY: interpolate(time.value, [0, middle, 1], heights) }],
  }));
  return <Animated.View style={[styles.bar, height]} />;
}

const styles = StyleSheet.create({
  wave: { flexDirection: "row", flexShrink: 1, gap: 4, height: 20, overflow: "hidden" },
  bar: { width: 1, height: "100%", backgroundColor: constant.BLACK },
});
