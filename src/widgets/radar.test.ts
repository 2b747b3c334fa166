import { scorePoints } from "./radar";

test("the scores stand on their axes, clockwise from the upper right", () => {
  const scores = [0.5, 1, 0.25, 0, 0.8].map((score) => ({ title: "", score }));
  const places = scorePoints(scores).map(({ x, y }) => [x.toFixed(1), y.toFixed(1)]);
  expect(places).toEqual([
    ["178.7", "109.0"],
    ["245.6", "179.2"],
    ["150.4", "175.0"],
    ["150.0", "150.0"],
    ["101.9", "86.1"],
  ]);
});
