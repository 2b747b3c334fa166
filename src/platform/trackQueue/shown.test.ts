import { isStillRight, type Shown } from "./shown";

const told: Shown = { position: 10, duration: 60, speed: 1, at: 0 };

test.each<[string, Partial<Shown>, boolean]>([
  ["plays on", { position: 15.2, at: 5000 }, true],
  ["has been moved back", { position: 3, at: 250 }, false],
  ["begins again at its end", { position: 0.1, at: 50_000 }, false],
  ["plays faster", { position: 10.2, at: 250, speed: 1.2 }, false],
  ["knows its length at last", { position: 10.2, at: 250, duration: 61 }, false],
  ["pauses", { position: 10.2, at: 250, speed: 0 }, false],
])("a track that %s", (_, change, isRight) => {
  expect(isStillRight(told, { ...told, ...change })).toBe(isRight);
});

test("a slow track that plays on, and one at rest", () => {
  const slow = { ...told, speed: 0.7 };
  expect(isStillRight(slow, { ...slow, position: 17, at: 10_000 })).toBe(true);
  const resting = { ...told, speed: 0 };
  expect(isStillRight(resting, { ...resting, at: 60_000 })).toBe(true);
});
