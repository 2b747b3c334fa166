import { useEffect } from "react";
import { useSharedValue, withSpring } from "react-native-reanimated";

const defaultSpringConfig = { damping: 30, mass: 0.7, stiffness: 250 };

/** Follows a value on a spring, or at once. Who asked the phone for less motion sees it jump. */
export function useSpring(target: number, isInstant = false) {
  const value = useSharedValue(target);

  useEffect(() => {
    value.set(isInstant ? target : withSpring(target, defaultSpringConfig));
  }, [value, target, isInstant]);

  return value;
}
