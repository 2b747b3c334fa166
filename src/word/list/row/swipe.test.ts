import { drag } from "./swipe";

const analysis = { side: "analysis", width: 120, wasOpen: false, speed: 0 } as const;
const card = { side: "card", width: 180, wasOpen: false, speed: 0 } as const;

test.each([
  ["half the analysis shows", { ...analysis, travel: 70 }, 60, true],
  ["a little less", { ...analysis, travel: 69 }, 59, false],
  ["a flick opens it early", { ...analysis, travel: 20, speed: 201 }, 10, true],
  ["half the card shows", { ...card, travel: -100 }, 90, true],
  ["a little less", { ...card, travel: -99 }, 89, false],
  ["a flick opens it early", { ...card, travel: -20, speed: -101 }, 10, true],
  ["drawn the wrong way", { ...card, travel: 50 }, 0, false],
  ["pushed back a little", { ...analysis, wasOpen: true, travel: -30 }, 80, true],
  [
    "pushed back with speed",
    { ...analysis, wasOpen: true, travel: -12, speed: -31 },
    98,
    false,
  ],
  [
    "pushed back with speed",
    { ...card, wasOpen: true, travel: 12, speed: 81 },
    158,
    false,
  ],
  ["flicked open again", { ...card, wasOpen: true, travel: 120, speed: -81 }, 50, true],
])("%s: %j", (_name, movement, shown, staysOpen) => {
  expect(drag(movement)).toEqual({ shown, staysOpen });
});
