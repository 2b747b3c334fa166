import { getTabShape, notchOffset, notchWidth, TAB_BAR_HEIGHT } from "./tabShape";

/** The x of the lowest point of the dip: where two curves meet, below the rest of them. */
function middleOfDip(shape: string): number {
  const curveEnds = shape
    .split("C")
    .slice(1)
    .map((curve) => curve.split("L")[0].split(" ")[2].split(",").map(Number));
  const depth = Math.max(...curveEnds.map(([, y]) => y));
  const lowest = curveEnds.filter(([, y]) => Math.abs(y - depth) < 0.01).map(([x]) => x);
  return (Math.min(...lowest) + Math.max(...lowest)) / 2;
}

test.each([320, 390, 430])(
  "the dip is centred above each tab of a bar %i wide",
  (width) => {
    const middle = middleOfDip(getTabShape(width, 64, notchWidth, TAB_BAR_HEIGHT));
    for (const index of [0, 1, 2, 3, 4, 5]) {
      const middleOfTab = (width / 6) * (index + 0.5);
      expect(middle + notchOffset(width, 6, index)).toBeCloseTo(middleOfTab);
    }
  },
);
