import { clockFace } from "./clockFace";

const minutes = 60;

test.each([
  ["test", "reading", 0, 75 * minutes, "01:15:00", 1],
  ["test", "reading", 61, 75 * minutes, "01:13:59", 0.986],
  ["test", "reading", 75 * minutes + 3, 75 * minutes, "00:00:00", 0],
  ["test", "listening", 45 * minutes + 7, 45 * minutes, "-00:00:07", 0],
  ["practice", "reading", 65 * minutes, 75 * minutes, "01:05:00", 0.867],
  ["practice", "listening", 65 * minutes, 45 * minutes, "01:05:00", 1],
])("%s, %s, after %i of %i seconds", (mode, section, passed, duration, text, share) => {
  const isTest = mode === "test";
  const isReading = section === "reading";
  const face = clockFace({ isTest, isReading, passed, duration });
  expect(face.text).toBe(text);
  expect(face.share).toBeCloseTo(share, 3);
});
