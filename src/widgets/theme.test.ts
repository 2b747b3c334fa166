import { pageDimensionsOf } from "./theme";

test.each([
  [320, 0.8533, 294.4],
  [375, 1, 345],
  [Math.round(392.7), 1.048, 361.56],
])("a window %d points wide", (ScreenWidth, multiplier, contentWidth) => {
  const page = pageDimensionsOf({ ScreenWidth, ScreenHeight: 812 });
  expect(page.multiplier).toBeCloseTo(multiplier, 4);
  expect(page.contentWidth).toBeCloseTo(contentWidth, 6);
});
