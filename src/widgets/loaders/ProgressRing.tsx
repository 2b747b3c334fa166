import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import Svg, { Circle } from "react-native-svg";

type Props = {
  size: number;
  thickness: number;
  color: string;
  /** Of the part that is still open; none when left out. */
  trackColor?: string;
  /** 0 to 1, clockwise from the top. */
  progress: number;
  /** Stands in the middle. */
  children?: ReactNode;
};

export function ProgressRing({
  size,
  thickness,
  color,
  trackColor,
  progress,
  children,
}: Props) {
  const middle = size / 2;
  const radius = middle - thickness / 2;
  const length = 2 * Math.PI * radius;
  const done = Math.min(Math.max(progress, 0), 1);
  const ring = {
    cx: middle,
    cy: middle,
    r: radius,
    fill: "none",
    strokeWidth: thickness,
  };

  return (
    <View style={[styles.box, { width: size, height: size }]}>
      <View style={StyleSheet.absoluteFill}>
        <Svg width={size} height={size}>
          {trackColor && <Circle {...ring} stroke={trackColor} />}
          {done > 0 && (
            <Circle
              {...ring}
              stroke={color}
              strokeDasharray={[length * done, length]}
              transform={`rotate(-90 ${middle} ${middle})`}
            />
          )}
        </Svg>
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", justifyContent: "center" },
});
