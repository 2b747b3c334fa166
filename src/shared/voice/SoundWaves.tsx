/*
 * One clock runs from 0 to 1 over and over, and two rings read it half a round apart, so that one
 * starts out while the other is midway. `SoundWaves` owns the clock; `Wave` only derives its size
 * and fading from it.
 */
import { useEffect } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useReducedMotion,
  useSharedValue,
  withRepeat,
  withTiming,
} from "react-native-reanimated";
import type { SharedValue } from "react-native-reanimated";
import { Colors } from "@/widgets/theme";

/** Circles that spread from what speaks. They stand still when the phone asks for less motion. */
export function SoundWaves({ size }: { size: number }) {
  const isStill = useReducedMotion();
  // With reduced motion the clock stays at 0.3, so the rings rest at 0.3 and 0.8: scales 1.105 and
  // 1.28, opacities 0.42 and 0.12.
  const time = useSharedValue(0.3);

  useEffect(() => {
    if (isStill) return;
    // Each round starts again from the value at which the repeat began. Without this reset it
    // would run from 0.3 to 1.
    time.value = 0;
    time.value = withRepeat(withTiming(1, { duration: 1800, easing: Easing.linear }), -1);
    return () => cancelAnimation(time);
  }, [isStill, time]);

  return [0, 0.5].map((delay) => <Wave key={delay} {...{ time, delay, size }} />);
}

type WaveProps = { time: SharedValue<number>; delay: number; size: number };

function Wave({ time, delay, size }: WaveProps) {
  const spread = useAnimatedStyle(() => {
    const way = (time.value + delay) % 1;
    return { opacity: 0.6 * (1 - way), transform: [{ scale: 1 + 0.35 * way }] };
  });

  return (
    <Animated.View
      style={[styles.wave, { width: size, height: size, borderRadius: size / 2 }, spread]}
    />
  );
}

const styles = StyleSheet.create({
  wave: {
    position: "absolute",
    borderWidth: 2,
    borderColor: Colors.wordTheme,
    pointerEvents: "none",
  },
});
