import { clozePieces, getShowIndex } from "./clozePieces";

test("a text is taken apart at its blanks, also where it begins with one", () => {
  expect(clozePieces("【131】 and【132】.", "【", "】")).toEqual([
    { text: "" },
    { text: "131", blank: 0 },
    { text: " and" },
    { text: "132", blank: 1 },
    { text: "." },
  ]);
});

test.each([
  [0, 5, [0, 1, 2]],
  [2, 5, [1, 2, 3]],
  [4, 5, [2, 3, 4]],
  [1, 2, [0, 1]],
  [0, 1, [0]],
])("at blank %i of %i the chips %j show", (position, count, shown) => {
  expect(getShowIndex(position, count)).toEqual(shown);
});
