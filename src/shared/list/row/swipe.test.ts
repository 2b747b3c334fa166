import { drag } from "./swipe";

const left = { side: "left", width: 120, wasOpen: false, speed: 0 } as const;
const right = { side: "right", width: 180, wasOpen: false, speed: 0 } as const;

test.each([
  ["half the left button shows", { ...left, travel: 70 }, 60, true],
  ["a little less", { ...left, travel: 69 }, 59, false],
  ["a flick opens it early", { ...left, travel: 20, speed: 201 }, 10, true],
  ["half the right button shows", { ...right, travel: -100 }, 90, true],
  ["a little less", { ...right, travel: -99 }, 89, false],
  ["a flick opens it early", { ...right, travel: -20, speed: -101 }, 10, true],
  ["drawn the wrong way", { ...right, travel: 50 }, 0, false],
  ["pushed back a little", { ...left, wasOpen: true, travel: -30 }, 80, true],
  [
    "pushed back with speed",
    { ...left, wasOpen: true, travel: -12, speed: -31 },
    98,
    false,
  ],
  [
    "pushed back with speed",
    { ...right, wasOpen: true, travel: 12, speed: 81 },
    158,
    false,
  ],
  ["flicked open again", { ...right, wasOpen: true, travel: 120, speed: -81 }, 50, true],
])("%s: %j", (_name, movement, shown, staysOpen) => {
  expect(drag(movement)).toEqual({ shown, staysOpen });
});
