import Animated from "react-native-reanimated";
import { ProgressRing } from "./ProgressRing";

type Props = {
  size: number;
  thickness: number;
  color: string;
  /** Milliseconds for one turn. */
  duration: number;
};

const turn = {
  from: { transform: [{ rotate: "0deg" }] },
  to: { transform: [{ rotate: "360deg" }] },
};

/** An arc that turns for as long as it is shown. */
export const Spinner = ({ duration, ...ring }: Props) => (
  <Animated.View
    accessibilityRole="progressbar"
    style={{
      animationName: turn,
      animationDuration: duration,
      animationIterationCount: "infinite",
      animationTimingFunction: "linear",
    }}
  >
    <ProgressRing {...ring} progress={0.75} />
  </Animated.View>
);
