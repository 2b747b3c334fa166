import { useEffect, useEffectEvent } from "react";
import { StyleSheet, View } from "react-native";
import type { GestureResponderEvent } from "react-native";
import Animated, {
  cancelAnimation,
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { columnLeft } from "@/platform/column";
import DeviceDimensions from "@/widgets/DeviceDimensions";

type Props = {
  /** The middle, in points of the screen. */
  x: number;
  y: number;
  onCovered: () => void;
};

const diameter = 50;
/** Covers the screen from any point of it. */
const fullScale =
  (2 * Math.max(DeviceDimensions.ScreenWidth, DeviceDimensions.ScreenHeight)) / diameter;

/** Where a press has touched the screen. One on the keyboard has no place: it counts as the middle. */
export function placeOf({ nativeEvent }: GestureResponderEvent) {
  const {
    pageX = columnLeft() + DeviceDimensions.ScreenWidth / 2,
    pageY = DeviceDimensions.ScreenHeight / 2,
  } = nativeEvent;
  return { x: pageX - columnLeft(), y: pageY };
}

/** A disc that grows out of a touch until it covers the screen. */
export function GrowingCircle({ x, y, onCovered }: Props) {
  const opacity = useSharedValue(0);
  const scale = useSharedValue(0);
  const finish = useEffectEvent(onCovered);

  useEffect(() => {
    const end = () => finish();
    opacity.value = withTiming(1, { duration: 200 });
    scale.value = withTiming(
      fullScale,
      { duration: 600, easing: Easing.bezier(0.43, 0.17, 0.65, 0.94) },
      (isDone) => {
        if (isDone) scheduleOnRN(end);
      },
    );
    return () => cancelAnimation(scale);
  }, [opacity, scale]);

  const overlay = useAnimatedStyle(() => ({ opacity: opacity.value }));
  const disc = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  const place = { left: x - diameter / 2, top: y - diameter / 2 };

  return (
    <Animated.View style={[styles.overlay, overlay]}>
      <View style={[styles.place, place]}>
        <Animated.View style={[styles.disc, disc]} />
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, zIndex: 2, overflow: "hidden" },
  place: { position: "absolute" },
  disc: {
    width: diameter,
    height: diameter,
    borderRadius: diameter / 2,
    backgroundColor: "#F0F0F0",
  },
});
