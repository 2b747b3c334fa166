import { sizeText, speedText } from "./progressText";

test.each([
  [1_048_576, 250, "4MB/s"],
  [262_144, 250, "1024KB/s"],
  [80_000, 250, "312.5KB/s"],
  [0, 250, "0KB/s"],
])("%i bytes in %i ms", (bytes, milliseconds, text) => {
  expect(speedText(bytes, milliseconds)).toBe(text);
});

test("an unknown total isn't told", () => {
  expect(sizeText(4_823_450, 10_559_160)).toBe("4.6MB/10.07MB");
  expect(sizeText(4_823_450, null)).toBe("4.6MB");
});
