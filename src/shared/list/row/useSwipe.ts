import { useEffect, useMemo } from "react";
import { Gesture } from "react-native-gesture-handler";
import { useSharedValue, withTiming } from "react-native-reanimated";
import type { SharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import type { OpenRow } from "./openRow";
import { drag, slack } from "./swipe";
import type { Side } from "./swipe";

export type Swipe = {
  /** The button that is uncovered, and how much of it. */
  side: SharedValue<Side | null>;
  shown: SharedValue<number>;
  widths: Record<Side, SharedValue<number>>;
  open: (side: Side) => void;
  close: () => void;
};

/** A finger that rested for so long, in milliseconds, does not flick when it lets go. */
const rest = 100;

/** Follows the finger on the native side. Sides without a button stay shut. */
export function useSwipe(openRow: OpenRow, sides: readonly Side[]) {
  const side = useSharedValue<Side | null>(null);
  const shown = useSharedValue(0);
  const left = useSharedValue(0);
  const right = useSharedValue(0);
  const widths = useMemo(() => ({ left, right }), [left, right]);
  const isOpen = useSharedValue(false);
  const touch = useSharedValue({ isSwipe: false, startX: 0, speed: 0, travel: 0, at: 0 });

  const swipe = useMemo((): Swipe => {
    const close = () => {
      openRow.forget(close);
      isOpen.value = false;
      shown.value = withTiming(0, { duration: 150 });
    };
    const open = (wanted: Side) => {
      openRow.set(close);
      side.value = wanted;
      isOpen.value = true;
      shown.value = withTiming(widths[wanted].value, { duration: 150 });
    };
    return { side, shown, widths, open, close };
  }, [isOpen, openRow, shown, side, widths]);

  useEffect(() => () => openRow.forget(swipe.close), [openRow, swipe]);

  const begin = () => openRow.startSwipe(swipe.close);
  const end = (staysOpen: boolean) => openRow.endSwipe(swipe.close, staysOpen);

  const follow = (speed: number) => {
    "worklet";
    const moved = side.value;
    if (!moved || !sides.includes(moved)) return { shown: 0, staysOpen: false };
    const { travel } = touch.value;
    const width = widths[moved].value;
    return drag({ side: moved, wasOpen: isOpen.value, width, travel, speed });
  };

  const gesture = Gesture.Pan()
    .activeOffsetX([-8, 8])
    .failOffsetY([-12, 12])
    .onBegin(({ absoluteX }) => {
      touch.value = { isSwipe: false, startX: absoluteX, travel: 0, speed: 0, at: 0 };
    })
    .onStart(() => {
      touch.value = { ...touch.value, isSwipe: true };
      if (!isOpen.value) side.value = null;
      scheduleOnRN(begin);
    })
    .onUpdate(({ absoluteX, velocityX }) => {
      const travel = absoluteX - touch.value.startX;
      touch.value = { ...touch.value, travel, speed: velocityX, at: Date.now() };
      if (!side.value && Math.abs(travel) >= slack)
        side.value = travel > 0 ? "left" : "right";
      shown.value = follow(velocityX).shown;
    })
    .onFinalize(() => {
      const { isSwipe, speed, at } = touch.value;
      if (!isSwipe) return;
      const { staysOpen } = follow(Date.now() - at < rest ? speed : 0);
      const width = side.value ? widths[side.value].value : 0;
      shown.value = withTiming(staysOpen ? width : 0, { duration: 120 });
      isOpen.value = staysOpen;
      scheduleOnRN(end, staysOpen);
    });

  return { swipe, gesture };
}
