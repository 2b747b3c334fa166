import type { ReactNode } from "react";
import Animated, { cubicBezier, useReducedMotion } from "react-native-reanimated";
import DeviceDimensions from "@/widgets/DeviceDimensions";

type Props = {
  from: "left" | "right" | "nowhere";
  children: ReactNode;
};

const { ScreenWidth } = DeviceDimensions;

const slideFrom = (x: number) => ({
  animationName: {
    from: { transform: [{ translateX: x }] },
    to: { transform: [{ translateX: 0 }] },
  },
  animationDuration: 600,
  animationTimingFunction: cubicBezier(0.33, 1, 0.68, 1),
});

const motions = {
  left: slideFrom(-ScreenWidth),
  right: slideFrom(ScreenWidth),
  nowhere: {
    animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
    animationDuration: 300,
  },
} as const;

/** Brings a part of the thread on view. */
export function Entrance({ from, children }: Props) {
  const isStill = useReducedMotion();
  return (
    <Animated.View style={isStill ? undefined : motions[from]}>{children}</Animated.View>
  );
}
