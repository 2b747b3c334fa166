import { sizesOf } from "./DeviceDimensions";

test.each([
  ["android", 392.7, 851.3, 393, 851],
  ["ios", 844, 390, 390, 844],
  ["web", 440, 300, 440, 300],
])("on %s a window of %d × %d", (system, width, height, ScreenWidth, ScreenHeight) => {
  expect(sizesOf({ width, height }, system)).toEqual({ ScreenWidth, ScreenHeight });
});
