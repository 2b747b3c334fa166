import { flick } from "./flick";

test.each([
  ["a quick flick to the left", { travel: -40, speed: -600 }, 1],
  ["a quick flick to the right", { travel: 40, speed: 600 }, -1],
  ["a far drag that comes to rest", { travel: -200, speed: 0 }, 1],
  ["the fastest flick across the whole screen", { travel: -380, speed: -5000 }, 1],
  ["a drag that turns back", { travel: -200, speed: 400 }, 0],
  ["a touch that hardly moves", { travel: -20, speed: 0 }, 0],
])("%s", (_name, drag, slides) => {
  expect(flick({ ...drag, width: 390 })).toBe(slides);
});
