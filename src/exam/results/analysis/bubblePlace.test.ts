import { bubblePlace } from "./bubblePlace";

/** Of a bubble 60 wide in a bar 280 wide. */
test.each([
  ["a tenth", 28, { edge: 0, tip: 14 }],
  ["the rest", 252, { edge: 96, tip: 126 }],
  ["nothing", 0, { edge: 0, tip: 0 }],
  ["everything", 280, { edge: 110, tip: 140 }],
])("the tip points at the middle of %s", (_, segment, { edge, tip }) => {
  const { inset, xOffset, tilt } = bubblePlace(segment / 2 - 30, 60);
  expect(inset).toBe(edge);
  expect(inset + 30 + xOffset + tilt).toBe(tip);
});
