import { roomAcross, sizesOf } from "./DeviceDimensions";

test.each([
  ["android", 392.7, 851.3, 393, 851],
  ["ios", 844, 390, 390, 844],
  ["web", 440, 300, 440, 300],
])("on %s a window of %d × %d", (system, width, height, ScreenWidth, ScreenHeight) => {
  expect(sizesOf({ width, height }, system)).toEqual({ ScreenWidth, ScreenHeight });
});

test.each([
  ["that was folded", 360, 780, 701, 360],
  ["that was unfolded", 701, 841, 360, 701],
  ["that is turned for a video", 844, 390, 390, 390],
  ["that was unfolded, and is turned", 841, 701, 360, 701],
  ["with another app below", 390, 300, 390, 390],
])("on a phone %s, a window of %d × %d", (_, width, height, widthAtStart, room) => {
  expect(roomAcross({ width, height }, widthAtStart)).toBe(room);
});
