import {
  convertTime,
  countDownTo,
  durationToTimeString,
  formatTime,
  getDateString,
} from "./time";

test.each([
  [0, "00:00", "00:00"],
  [0.5, "00:01", "00:00"],
  [59.5, "1:00", "00:59"],
  [599, "9:59", "09:59"],
  [3599, "59:59", "59:59"],
  [3600, "1:00:00", "01:00:00"],
  [3661, "1:01:01", "01:01:01"],
  [86400, "24:00:00", "01:00:00:00"],
  [90061, "25:01:01", "01:01:01:01"],
])("%d seconds", (seconds, position, length) => {
  expect(convertTime(seconds)).toBe(position);
  expect(durationToTimeString(seconds)).toBe(length);
});

test.each([
  [59.9, "00:00:59"],
  [60, "00:01:00"],
  [3600, "00:60:00"],
])("a video's controls show %d seconds as %s", (seconds, text) => {
  expect(formatTime(seconds)).toBe(text);
});

test("counts down to a moment, and on past it", () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 1, 12) });
  const ahead = Date.now() + ((26 * 60 + 3) * 60 + 4.5) * 1000;
  expect(countDownTo(ahead)).toEqual({ days: 1, hours: 2, minutes: 3, seconds: 4 });
  expect(countDownTo("2026-01-01 11:59:58").seconds).toBe(-2);
  jest.useRealTimers();
});

test("texts without a time zone are local", () => {
  const midnight = new Date(2024, 2, 5);
  expect(getDateString("2024-03-05", ".")).toBe("2024.03.05");
  expect(getDateString(midnight.getTime(), "/")).toBe("2024/03/05");
  expect(getDateString(midnight.toISOString(), "/")).toBe("2024/03/05");
});
