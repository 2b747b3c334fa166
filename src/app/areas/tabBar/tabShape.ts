export const TAB_BAR_HEIGHT = 64;
export const notchWidth = 110;

/** The canvas reaches past both edges of the bar, wherever the notch stands. */
export const canvasWidth = (barWidth: number) => barWidth * 2.5;

/** How far the canvas moves to centre its notch above a tab. */
export function notchOffset(barWidth: number, tabCount: number, index: number): number {
  const tabWidth = barWidth / tabCount;
  return -barWidth + tabWidth * index - (notchWidth - tabWidth) / 2;
}

type Point = readonly [x: number, y: number];

/** The bar's outline: a wide band with a round dip in its upper edge, one bar's width from the left. */
export function getTabShape(
  width: number,
  height: number,
  notch: number,
  barHeight: number,
): string {
  const end = width + notch;
  const dip: Point[] = [
    [width, 0],
    [width + 18, 6],
    [width + 25, barHeight - 12],
    [end - 25, barHeight - 12],
    [end - 18, 6],
    [end, 0],
  ];
  const right = width * 2.1;
  return `M0 0${spline(dip)}H${right}V${height}H0Z`;
}

/** A cubic B-spline: it starts and ends on the outer points and only leans towards the others. */
function spline(points: readonly Point[]): string {
  const last = points[points.length - 1];
  const start = mix([points[0], 5], [points[1], 1]);
  const curves = [...points.slice(2), last].map((next, index) => {
    const [from, to] = points.slice(index);
    const bends = [mix([from, 2], [to, 1]), mix([from, 1], [to, 2])];
    return `C${bends.join(" ")} ${mix([from, 1], [to, 4], [next, 1])}`;
  });
  return `L${points[0]}L${start}${curves.join("")}L${last}`;
}

/** The middle of some points, each with its weight. */
function mix(...weighted: [point: Point, weight: number][]): Point {
  const total = weighted.reduce((sum, [, weight]) => sum + weight, 0);
  const middle = (axis: 0 | 1) =>
    weighted.reduce((sum, [point, weight]) => sum + point[axis] * weight, 0) / total;
  return [middle(0), middle(1)];
}
