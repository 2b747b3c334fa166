import { sizeText } from "./storageSize";

test.each([
  [0, "0MB"],
  [123_456_789, "117.74MB"],
  [1024 ** 3, "1024MB"],
  [1024.25 * 1024 ** 2, "1GB"],
  [1.5 * 1024 ** 3, "1.5GB"],
])("%i bytes read %s", (bytes, text) => {
  expect(sizeText(bytes)).toBe(text);
});
