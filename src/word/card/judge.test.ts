import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { judge, wordAt } from "./judge";
import type { Deck, Side } from "./judge";

const own = (id: string) => ({ id, cardExam: { path: true } }) as DecoratedWord;
const other = (id: string) => ({ id, cardExam: { path: false } }) as DecoratedWord;

/** Swipes the cards in turn and tells what came of each. */
function play(words: DecoratedWord[], start: number, sides: Side[]) {
  let deck: Deck = { words, start, turn: 0, revealed: new Set() };
  return sides.map((side) => {
    const { id } = wordAt(deck, deck.turn);
    const { deck: next, answer, isEndOfRound } = judge(deck, side);
    deck = next;
    return [id, answer, ...(isEndOfRound ? ["end"] : [])];
  });
}

test("a round begins at the pressed word and ends with the one before it", () => {
  const words = [own("a"), other("b"), own("c")];
  expect(play(words, 2, ["right", "right", "left", "right"])).toEqual([
    ["c", true],
    ["a", true],
    ["b", true, "end"],
    ["c", true],
  ]);
});

test("a wrongly judged card comes back until it is swiped to the right, recorded once", () => {
  expect(play([other("a"), own("b")], 0, ["right", "left", "right", "left"])).toEqual([
    ["a", false],
    ["a", null],
    ["a", null],
    ["b", false],
  ]);
});

test("the end of the round waits for the last card, which then starts anew", () => {
  expect(play([own("a")], 0, ["left", "right", "left"])).toEqual([
    ["a", false],
    ["a", null, "end"],
    ["a", false],
  ]);
});
