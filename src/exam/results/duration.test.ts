import { getTestDuration } from "./duration";

test.each([
  [754_321, "00:12:34"],
  [0, "00:00:00"],
  [24 * 3_600_000 + 5000, "00:00:05"],
  [25 * 3_600_000 + 184_000, "01:03:04"],
])("%i ms are shown as %s", (time, text) => {
  const start = new Date("2025-03-05T07:08:09.123Z");
  expect(getTestDuration(start, new Date(start.getTime() + time))).toBe(text);
});
