import { categoryAt, keepOnLine, knobTop } from "./knobPlace";

const places = [0, 1, 2].map((index) => ({ y: 1 + index * 91, height: 90 }));

test.each([
  ["far above the line", -500, 0, 0],
  ["between two categories", 52, 52, 1],
  ["beside the second category", knobTop(places[1]), 105, 1],
  ["far below the last category", 900, knobTop(places[2]), 2],
])("a knob dragged %s", (_where, dragged, top, category) => {
  expect(keepOnLine(dragged, places)).toBe(top);
  expect(categoryAt(top, places)).toBe(category);
});
