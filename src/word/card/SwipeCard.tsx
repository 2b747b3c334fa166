import { useImperativeHandle } from "react";
import type { ReactNode, Ref } from "react";
import { Image, StyleSheet, View } from "react-native";
import { Gesture, GestureDetector } from "react-native-gesture-handler";
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from "react-native-reanimated";
import type { SharedValue } from "react-native-reanimated";
import { scheduleOnRN } from "react-native-worklets";
import correct from "@/assets/screen/Word/word_icon_correct.png";
import wrong from "@/assets/screen/Word/word_icon_wrong.png";
import { useRoomAcross } from "@/widgets/DeviceDimensions";
import { useCardWidth } from "./Card";
import type { Side } from "./judge";
import { thrownTo } from "./throwRule";

export type SwipeCardHandle = { throwTo: (side: Side) => void; comeBack: () => void };

type Props = {
  ref?: Ref<SwipeCardHandle>;
  /** It lies beneath, or may not be swiped yet. */
  disabled: boolean;
  /** How far the top card has gone, for the one beneath: 0 to 1. */
  gone: SharedValue<number>;
  isTop: boolean;
  onThrow: (side: Side) => void;
  /** It has left the screen. */
  onGone: () => void;
  children: ReactNode;
};

/** A card that follows the finger, leans, and flies away or falls back. */
export function SwipeCard({
  ref,
  disabled,
  gone,
  isTop,
  onThrow,
  onGone,
  children,
}: Props) {
  const cardWidth = useCardWidth();
  const far = (useRoomAcross() + cardWidth) / 2 + 60;
  const x = useSharedValue(0);
  /** When the drag began; 0 while the card does not follow a finger. */
  const startedAt = useSharedValue(0);

  const fly = (side: Side) => {
    "worklet";
    startedAt.value = 0;
    const flight = { duration: 400, easing: Easing.out(Easing.quad) };
    x.value = withTiming(side === "right" ? far : -far, flight, (isDone) => {
      if (isDone) scheduleOnRN(onGone);
    });
    gone.value = withTiming(1, flight);
  };
  const fallBack = () => {
    "worklet";
    x.value = withTiming(0, { duration: 250 });
    gone.value = withTiming(0, { duration: 250 });
  };

  useImperativeHandle(ref, () => ({
    throwTo: (side) => {
      onThrow(side);
      fly(side);
    },
    comeBack: fallBack,
  }));

  const gesture = Gesture.Pan()
    .enabled(!disabled)
    .activeOffsetX([-5, 5])
    .onStart(() => {
      startedAt.value = Date.now();
    })
    .onUpdate(({ translationX }) => {
      if (!startedAt.value) return;
      x.value = translationX;
      gone.value = Math.min(Math.abs(translationX) / cardWidth, 1);
    })
    .onFinalize(({ translationX }, isDone) => {
      if (!startedAt.value) return;
      const side = thrownTo(translationX, Date.now() - startedAt.value, cardWidth);
      if (!isDone || !side) return fallBack();
      scheduleOnRN(onThrow, side);
      fly(side);
    });

  const place = useAnimatedStyle(() => ({
    transform: isTop
      ? [{ translateX: x.value }, { rotate: `${(x.value / cardWidth) * 12}deg` }]
      : [
          { translateY: interpolate(gone.value, [0, 1], [24, 0]) },
          { scale: interpolate(gone.value, [0, 1], [0.94, 1]) },
        ],
  }));
  const rightMark = useAnimatedStyle(() => ({
    opacity: interpolate(x.value, [10, 80], [0, 1], "clamp"),
  }));
  const wrongMark = useAnimatedStyle(() => ({
    opacity: interpolate(x.value, [-80, -10], [1, 0], "clamp"),
  }));

  return (
    <GestureDetector gesture={gesture} touchAction="pan-y">
      <Animated.View aria-hidden={!isTop} style={[styles.card, place]}>
        {children}
        <View style={styles.marks}>
          <Animated.View style={rightMark}>
            <Image source={correct} />
          </Animated.View>
          <Animated.View style={wrongMark}>
            <Image source={wrong} />
          </Animated.View>
        </View>
      </Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  card: {
    position: "absolute",
    borderRadius: 20,
    boxShadow: "0 3px 14px #191F5F1F",
    userSelect: "none",
  },
  marks: {
    position: "absolute",
    top: 16,
    left: 16,
    right: 16,
    flexDirection: "row",
    justifyContent: "space-between",
    pointerEvents: "none",
  },
});
