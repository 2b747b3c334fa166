import { useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";
import Animated, {
  Easing,
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import { constant } from "@/widgets/theme";
import type { Issue } from "./CustomerService";
import { cardFace, IssueFace } from "./IssueCard";

export type Rect = { x: number; y: number; width: number; height: number };

type Props = {
  issue: Issue;
  /** Where the card lies in the list. */
  from: Rect;
  /** Opened, it fills its parent, which is this large. */
  to: { width: number; height: number };
  isClosing: boolean;
  /** It begins to grow. */
  onTurned: () => void;
  onClosed: () => void;
};

const dipTime = 350;
const turnTime = 400;
export const growTime = 400;
const shrinkTime = 500;

/**
 * A card of the list that is pressed, turns over, and grows to the page of its thread. It opens at once
 * where the phone asks for less motion.
 */
export function TurningCard({ issue, from, to, isClosing, onTurned, onClosed }: Props) {
  const dip = useSharedValue(0);
  const turn = useSharedValue(0);
  const growth = useSharedValue(0);
  const tellTurned = useEffectEvent(() => onTurned());
  const tellClosed = useEffectEvent(() => onClosed());

  useEffect(() => {
    const turned = () => tellTurned();
    const closed = () => tellClosed();
    if (isClosing) {
      turn.value = 0;
      growth.value = withTiming(
        0,
        { duration: shrinkTime, easing: Easing.inOut(Easing.ease) },
        (isDone) => {
          if (isDone) scheduleOnRN(closed);
        },
      );
      return;
    }
    dip.value = withTiming(1, {
      duration: dipTime,
      easing: Easing.bezier(0.5, 1, 0.89, 1),
    });
    turn.value = withDelay(
      dipTime,
      withTiming(1, { duration: turnTime, easing: Easing.linear }, (isDone) => {
        if (isDone) scheduleOnRN(turned);
      }),
    );
    growth.value = withDelay(
      dipTime + turnTime,
      withTiming(1, { duration: growTime, easing: Easing.inOut(Easing.ease) }),
    );
  }, [isClosing, dip, turn, growth]);

  const card = useAnimatedStyle(() => {
    const between = (start: number, end: number) =>
      interpolate(growth.value, [0, 1], [start, end]);
    return {
      left: between(from.x, 0),
      top: between(from.y, 0),
      width: between(from.width, to.width),
      height: between(from.height, to.height),
      borderRadius: between(cardFace.borderRadius, 0),
      backgroundColor: interpolateColor(
        growth.value,
        [0, 1],
        [constant.WHITE, constant.BACKGROUND_COLOR],
      ),
      transform: [
        { perspective: 800 },
        { scale: interpolate(dip.value, [0, 0.5, 1], [1, 0.92, 1]) },
        { rotateX: `${turn.value * 180}deg` },
      ],
    };
  });
  /** The back is blank. */
  const face = useAnimatedStyle(() => ({
    opacity: turn.value < 0.5 ? 1 - growth.value : 0,
  }));

  return (
    <Animated.View style={[styles.card, card]}>
      <Animated.View style={[cardFace, styles.face, { width: from.width }, face]}>
        <IssueFace issue={issue} />
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: { position: "absolute", overflow: "hidden" },
  face: { backgroundColor: "transparent" },
});
