import { useEffect } from "react";
import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";

/**
 * A page that fades in and rises to its place. The `entering` of the animation library won't do: in
 * a browser it pins the page where it measured it, which may be in the middle of a change of pages.
 */
export function Rise({ children }: { children: ReactNode }) {
  const shown = useSharedValue(0);

  useEffect(() => {
    shown.value = withTiming(1, {
      duration: 250,
      easing: Easing.bezier(0.61, 1, 0.88, 1),
    });
  }, [shown]);

  const look = useAnimatedStyle(() => ({
    opacity: shown.value,
    transform: [{ translateY: 5 * (1 - shown.value) }],
  }));
  return <Animated.View style={[styles.page, look]}>{children}</Animated.View>;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
