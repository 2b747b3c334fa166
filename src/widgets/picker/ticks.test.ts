import { keepTicks, removeTick, startTicks, tickItem } from "./ticks";

const options = [
  { id: 1, name: "A", checked: true },
  { id: 2, name: "B" },
];

test("ticks outlast a new drawing and follow a new choice of the screen", () => {
  const open = tickItem(startTicks(options), 2, { isSelectSingle: true });
  expect(open).toMatchObject({ committed: [1], ticked: [2] });

  const redrawn = options.map((option) => ({
    ...option,
    name: option.name.toLowerCase(),
  }));
  expect(keepTicks(open, redrawn)).toBe(open);

  const chosenByScreen = options.map((option) => ({
    ...option,
    checked: option.id === 2,
  }));
  expect(keepTicks(open, chosenByScreen)).toMatchObject({ committed: [2], ticked: [2] });
});

test.each([
  [true, [1]],
  [false, []],
])("a second press, when ticks stay: %s", (staysTicked, ticked) => {
  const rules = { isSelectSingle: true, staysTicked };
  expect(tickItem(startTicks(options), 1, rules).ticked).toEqual(ticked);
});

test("an option that is taken out keeps the others, and the ticks of an open sheet", () => {
  const open = tickItem(startTicks(options), 2, {});
  expect(removeTick(open, 1)).toMatchObject({ committed: [], ticked: [2] });
});
