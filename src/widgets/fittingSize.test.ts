import { fittingSize } from "./fittingSize";

test.each([
  ["wake", 24],
  ["to change trains or buses", 20],
  ["讓人覺得舒服自在的；（生活）寬裕的", 24],
  ["Geschwindigkeitsbegrenzung", 16],
  ["《食-た》べる", 24],
])("%s is written in %i points", (text, size) => {
  const room = { width: 264, height: 58 };
  expect(fittingSize(text, room, [24, 20, 16, 12])).toBe(size);
});
