import { useEffect } from "react";
import { Gesture } from "react-native-gesture-handler";
import { useSharedValue, withTiming } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { startDrag } from "@/platform/drag";
import { flick } from "./flick";

type Options = {
  /** The slide on view. */
  turn: number;
  /** Of a slide, in points. */
  width: number;
  isEnabled?: boolean;
  /** Where the slides end. Without it they go on for ever, both ways. */
  last?: number;
  /** A finger or a mouse takes hold of the slides. */
  onHold?: () => void;
  /** It lets go, and wants to see the next slide, the one before, or the same. */
  onLetGo: (moved: -1 | 0 | 1) => void;
};

/** Slides that follow the finger sideways, and leave moves up and down to the page. */
export function useSlideDrag({
  turn,
  width,
  isEnabled = true,
  last = Infinity,
  onHold,
  onLetGo,
}: Options) {
  /** The slide in the middle, with the part of the way to the next one. */
  const place = useSharedValue(turn);
  const start = useSharedValue(0);
  const touch = useSharedValue({ x: 0, at: 0 });

  useEffect(() => {
    place.value = withTiming(turn, { duration: 300 });
  }, [place, turn]);

  const hold = () => {
    startDrag();
    onHold?.();
  };
  const drag = Gesture.Pan()
    .enabled(isEnabled)
    .activeOffsetX([-10, 10])
    .failOffsetY([-15, 15])
    .onBegin(({ absoluteX }) => {
      touch.value = { x: absoluteX, at: Date.now() };
    })
    .onStart(() => {
      start.value = place.value;
      scheduleOnRN(hold);
    })
    .onUpdate(({ translationX }) => {
      const wanted = start.value - translationX / width;
      const within = last === Infinity ? wanted : Math.min(Math.max(wanted, 0), last);
      // Past an end they follow a little, to show that it is one.
      place.value = within + (wanted - within) / 4;
    })
    .onEnd(({ absoluteX, velocityX }) => {
      const travel = absoluteX - touch.value.x;
      const time = Date.now() - touch.value.at;
      // From a few frames browsers guess a speed that has little to do with the finger's.
      const speed = time < 100 ? (travel / time) * 1000 : velocityX;
      const wanted = flick({ travel, speed, width });
      const isPastEnd = last < Infinity && (turn + wanted < 0 || turn + wanted > last);
      const moved = isPastEnd ? 0 : wanted;
      if (moved === 0) place.value = withTiming(turn);
      scheduleOnRN(onLetGo, moved);
    });

  return { place, drag };
}
