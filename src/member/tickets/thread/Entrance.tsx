import type { ReactNode } from "react";
import { useState } from "react";
import Animated, { cubicBezier, useReducedMotion } from "react-native-reanimated";
import DeviceDimesions from "@/widgets/DeviceDimesions";

type Props = {
  from: "left" | "right" | "nowhere";
  /** Milliseconds. */
  delay: number;
  children: ReactNode;
};

const { ScreenWidth } = DeviceDimesions;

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
export function Entrance({ from, delay, children }: Props) {
  const isStill = useReducedMotion();
  // A later delay would start the motion anew.
  const [animationDelay] = useState(delay);
  const motion = {
    ...motions[from],
    animationDelay,
    animationFillMode: "backwards",
  } as const;

  return <Animated.View style={isStill ? undefined : motion}>{children}</Animated.View>;
}
