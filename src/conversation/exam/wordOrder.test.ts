import { isRight, isSolved, newPuzzle, press } from "./wordOrder";

const aPuzzle = (sentence: string) => {
  const words = sentence.split(" ");
  return { sentence: words, chips: words, places: words.map(() => null) };
};
const pressed = (sentence: string, ...chips: number[]) =>
  chips.reduce(press, aPuzzle(sentence));

test("words fill the places from the left, also those that were taken back", () => {
  const { places } = pressed("what time is it now", 4, 3, 2, 3, 0);
  expect(places).toEqual([4, 0, 2, null, null]);
});

test.each([
  ["in order", [0, 1, 2, 3, 4], true],
  ["equal words exchanged", [3, 1, 2, 0, 4], true],
  ["other words exchanged", [0, 4, 2, 3, 1], false],
  ["one missing", [0, 1, 2, 3], false],
])("a sentence with its words %s", (_, chips, solved) => {
  expect(isSolved(pressed("the cat saw the dog", ...chips))).toBe(solved);
});

test("a word is right in its own place only", () => {
  const puzzle = pressed("see you soon", 0, 2);
  expect([0, 1, 2].map((place) => isRight(puzzle, place))).toEqual([true, false, false]);
});

test("the service may number the places in text, and lists them in any order", () => {
  const words = [
    { word: "《駅-えき》", position: "2" as unknown as number },
    { word: "この", position: 1 },
  ];
  expect(newPuzzle(words).sentence).toEqual(["この", "駅"]);
});
