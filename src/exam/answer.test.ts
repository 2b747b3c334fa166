import { placeOfAnswer } from "./answer";

test.each<[string | number | undefined, number]>([
  ["C", 2],
  ["3", 2],
  [3, 2],
  ["A", 0],
  [8, 7],
  ["c", -1],
  ["CD", -1],
  ["", -1],
  [0, -1],
  [1.5, -1],
  [undefined, -1],
])("the answer %j names place %i", (answer, place) => {
  expect(placeOfAnswer(answer)).toBe(place);
});
