import { momentIn, timeUntil } from "./clock";

const second = 1000;
const hour = 3600 * second;

afterEach(() => jest.useRealTimers());

test.each([
  ["the phone is busy with it", 0, second],
  ["the phone sleeps", second, 0],
  ["its date is set back", -hour, second],
])("a second is over after a second, also when %s", (_, dateMoves, passes) => {
  jest.useFakeTimers();
  const end = momentIn(second);
  expect(timeUntil(end)).toBe(second);
  jest.setSystemTime(Date.now() + dateMoves);
  jest.advanceTimersByTime(passes);
  expect(timeUntil(end)).toBe(0);
});
