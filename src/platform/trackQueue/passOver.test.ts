import { passOver } from "./passOver";

test.each([
  ["goes on with the next track", { active: 0 }, 1],
  ["ends after the last one", { active: 2 }, null],
  ["goes on with the first one of a page that repeats", { active: 2, repeat: "all" }, 0],
  ["stops where this track repeats", { repeat: "track" }, null],
  ["stops where no track can be played", { repeat: "all", damaged: 3 }, null],
] as const)("a queue with a damaged track %s", (_, change, next) => {
  const queue = { active: 0, length: 3, repeat: "none", damaged: 1 } as const;
  expect(passOver({ ...queue, ...change })).toBe(next);
});
