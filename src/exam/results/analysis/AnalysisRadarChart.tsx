import { StyleSheet, View } from "react-native";
import Svg, { Circle, Line, Polygon } from "react-native-svg";
import { middle, pointOn } from "@/widgets/radar";
import { Text } from "@/widgets/Text";
import { Colors } from "@/widgets/theme";
import { numberInRange } from "./bubblePlace";

type Props = {
  /** Ability to value. */
  data: readonly Record<string, number>[];
  /** The chart is square. */
  width: number;
  max?: number;
};

const label = { width: 72, height: 30 };

/** The learner's abilities around a common middle. */
export function AnalysisRadarChart({ data, width, max = 10 }: Props) {
  const scores = data.flatMap((abilities) => Object.entries(abilities));
  const names = [...new Set(scores.map(([name]) => name))];
  const rim = width / 2 - 60;

  const at = (name: string, distance: number) => {
    const { x, y } = pointOn(names.indexOf(name), names.length, distance);
    return { x: x - middle + width / 2, y: y - middle + width / 2 };
  };
  const outline = (points: { x: number; y: number }[]) =>
    points.map(({ x, y }) => `${x},${y}`).join(" ");
  const points = scores.map(([name, value]) =>
    at(name, (numberInRange(value, max, 0) / max) * rim),
  );
  const rings = Array.from({ length: max / 2 }, (_, index) => ((index + 1) * 2) / max);

  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={scores.map(([name, value]) => `${name} ${value}`).join(", ")}
      style={{ width, height: width }}
    >
      <Svg width={width} height={width}>
        {rings.map((share) => (
          <Polygon
            key={share}
            points={outline(names.map((name) => at(name, share * rim)))}
            fill="none"
            stroke="grey"
            strokeWidth={0.5}
          />
        ))}
        {names.map((name) => {
          const { x, y } = at(name, rim);
          return (
            <Line
              key={name}
              x1={width / 2}
              y1={width / 2}
              x2={x}
              y2={y}
              stroke="grey"
              opacity={0.5}
            />
          );
        })}
        <Polygon
          points={outline(points)}
          fill="none"
          stroke={Colors.wordTheme}
          strokeWidth={2}
        />
        {points.map(({ x, y }, index) => (
          <Circle key={index} cx={x} cy={y} r={5} fill={Colors.wordTheme} />
        ))}
      </Svg>
      {names.map((name) => {
        const { x, y } = at(name, rim + 30);
        const left = numberInRange(x - label.width / 2, width - label.width, 0);
        return (
          <View key={name} style={[styles.label, { left, top: y - label.height / 2 }]}>
            <Text style={styles.name}>{name}</Text>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  label: { ...label, position: "absolute", justifyContent: "center" },
  name: { fontSize: 11, fontWeight: "bold", textAlign: "center", color: "black" },
});
