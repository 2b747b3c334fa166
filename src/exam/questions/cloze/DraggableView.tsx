import type { ReactNode } from "react";
import { StyleSheet } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, { useAnimatedStyle, useSharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { startDrag } from "@/platform/drag";
import DeviceDimensions, { useRoomAcross } from "@/widgets/DeviceDimensions";

type Props = {
  /** What it is dragged by. */
  handle: ReactNode;
  /** The content, with the handle in it. */
  children: (handle: ReactNode) => ReactNode;
};

/** Floats over the screen, and stays where it is dragged to. */
export function DraggableView({ handle, children }: Props) {
  const x = useSharedValue(0);
  const y = useSharedValue(0);
  const start = useSharedValue({ x: 0, y: 0 });
  const reach = { x: useRoomAcross() * 0.6, y: ScreenHeight - top - 120 };

  const drag = Gesture.Pan()
    .minDistance(8)
    .onStart(() => {
      start.value = { x: x.value, y: y.value };
      scheduleOnRN(startDrag);
    })
    .onUpdate(({ translationX, translationY }) => {
      // The handle stays where a finger can reach it.
      x.value = within(start.value.x + translationX, -reach.x, reach.x);
      y.value = within(start.value.y + translationY, -top + 60, reach.y);
    });
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: x.value }, { translateY: y.value }],
  }));

  return (
    <Animated.View style={[styles.floating, moved]}>
      {children(
        <GestureDetector gesture={drag} touchAction="none">
          {handle}
        </GestureDetector>,
      )}
    </Animated.View>
  );
}

function within(value: number, least: number, most: number) {
  "worklet";
  return Math.min(Math.max(value, least), most);
}

const { ScreenHeight } = DeviceDimensions;
const top = Math.min(200, ScreenHeight * 0.26);
/** How high the content may be, for the buttons at the screen's foot to stay in reach. */
export const floatingRoom = ScreenHeight - top - 90;

const styles = StyleSheet.create({ floating: { position: "absolute", top, left: 30 } });
