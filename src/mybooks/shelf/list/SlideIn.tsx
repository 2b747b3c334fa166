import { useEffect } from "react";
import type { ReactNode } from "react";
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";
import { useRoomAcross } from "@/widgets/DeviceDimensions";

type Props = { place: number; children: ReactNode };

/** A row that comes in from the right as its list opens, a little after the one above it. */
export function SlideIn({ place, children }: Props) {
  const offset = useSharedValue(useRoomAcross());

  useEffect(() => {
    const motion = { duration: 600, easing: Easing.bezier(0.22, 1, 0.36, 1) };
    offset.value = withDelay(Math.min(place * 80 + 200, 1000), withTiming(0, motion));
    // `place` is left out: a row that moves within its list has come in already.
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [offset]);

  const look = useAnimatedStyle(() => ({ transform: [{ translateX: offset.value }] }));
  return <Animated.View style={look}>{children}</Animated.View>;
}
