import { useEffect } from "react";
import Animated, {
  Easing,
  useAnimatedProps,
  useSharedValue,
  withDelay,
  withTiming,
} from "react-native-reanimated";
import type { SharedValue } from "react-native-reanimated";
import Svg, { Circle, Line, Path, Text } from "react-native-svg";
import type { SkillScore } from "@/data/words/DecoratedWord";
import { constant } from "@/widgets/theme";
import { axisLength, middle, pointOn, scorePoints, size } from "@/widgets/radar";

type Props = { chartData: readonly SkillScore[]; width: number };

const margin = 20;
const gray = "#D4D4D4";
/** These two would touch the outer ring. */
const labelShift: Record<string, number> = { 克漏字: 13, 拼字: -4 };

const AnimatedCircle = Animated.createAnimatedComponent(Circle);
const AnimatedPath = Animated.createAnimatedComponent(Path);

/** The skills around a common middle. The scores appear one by one, then a line joins them. */
export function SvgRadarChart({ chartData, width }: Props) {
  const shownDots = useSharedValue(0);
  const drawn = useSharedValue(0);

  useEffect(() => {
    const reveal = { duration: 1500, easing: Easing.linear };
    shownDots.value = withDelay(
      1000,
      withTiming(5, reveal, (isDone) => {
        if (isDone) drawn.value = withTiming(1, { duration: 800 });
      }),
    );
  }, [shownDots, drawn]);

  const points = scorePoints(chartData);
  const axes = chartData.length;

  return (
    <Svg
      width={width}
      height={width}
      viewBox={[-margin, -margin, size + margin * 2, size + margin * 2].join(" ")}
      accessibilityRole="image"
      accessibilityLabel={chartData
        .map(({ title, score }) => `${title} ${Math.round(score * 100)}%`)
        .join(", ")}
    >
      {[0.2, 0.4, 0.6, 0.8, 1].map((part) => (
        <Circle
          key={part}
          cx={middle}
          cy={middle}
          r={part * axisLength}
          fill="none"
          stroke={gray}
        />
      ))}
      {chartData.map(({ title }, axis) => {
        const end = pointOn(axis, axes, axisLength);
        const label = pointOn(axis, axes, axisLength + 20);
        return [
          <Line
            key={`${title} axis`}
            x1={middle}
            y1={middle}
            x2={end.x}
            y2={end.y}
            stroke={gray}
          />,
          <Text
            key={title}
            x={label.x + (labelShift[title] ?? 0)}
            y={label.y}
            textAnchor="middle"
            fontSize={16}
            fontWeight="bold"
          >
            {title}
          </Text>,
        ];
      })}
      {points.map((point, place) => (
        <Dot key={place} {...point} place={place} shownDots={shownDots} />
      ))}
      {points.length > 0 && <Outline points={points} drawn={drawn} />}
    </Svg>
  );
}

type Point = { x: number; y: number };
type DotProps = Point & { place: number; shownDots: SharedValue<number> };

function Dot({ x, y, place, shownDots }: DotProps) {
  const look = useAnimatedProps(() => ({
    opacity: shownDots.value > 0 && Math.floor(shownDots.value) >= place ? 1 : 0,
  }));
  return (
    <AnimatedCircle
      cx={x}
      cy={y}
      r={4}
      fill={constant.THEME_COLOR}
      animatedProps={look}
    />
  );
}

function Outline({ points, drawn }: { points: Point[]; drawn: SharedValue<number> }) {
  const length = points.reduce((sum, { x, y }, place) => {
    const next = points[(place + 1) % points.length];
    return sum + Math.hypot(next.x - x, next.y - y);
  }, 0);
  const trace = useAnimatedProps(() => ({
    strokeDashoffset: length * (1 - drawn.value),
    opacity: drawn.value > 0 ? 1 : 0,
  }));
  return (
    <AnimatedPath
      d={`M${points.map(({ x, y }) => `${x} ${y}`).join("L")}Z`}
      fill="none"
      stroke={constant.THEME_COLOR}
      strokeWidth={2}
      strokeDasharray={[length, length]}
      animatedProps={trace}
    />
  );
}
