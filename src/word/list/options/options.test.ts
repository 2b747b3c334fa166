import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { orderOf, sortOrders } from "./sortOrders";

const aWord = (enTitle: string, changes: Partial<DecoratedWord> = {}) =>
  ({ id: enTitle, enTitle, chTitle: "", word_position: 0, ...changes }) as DecoratedWord;
const titles = (words: DecoratedWord[]) => words.map((word) => word.enTitle);

test("A to Z goes by code, whatever the case, and keeps equal words as they were", () => {
  const words = ["Zebra", "Éclair", "banana", "apple", "Banana"].map((each) =>
    aWord(each),
  );
  sortOrders[1](words);
  expect(titles(words)).toEqual(["apple", "banana", "Banana", "Zebra", "Éclair"]);
  sortOrders[2](words);
  expect(titles(words)).toEqual(["Éclair", "Zebra", "banana", "Banana", "apple"]);
});

test("the least remembered come first", () => {
  const words = [0.5, 0, 1, 0].map((progress, place) => aWord(`${place}`, { progress }));
  sortOrders[3](words);
  expect(titles(words)).toEqual(["1", "3", "0", "2"]);
});

test("a shuffled list that is read again keeps its order", () => {
  const shuffled = ["c", "a", "b"].map((each) => aWord(each));
  const again = ["a", "b", "c"].map((each) => aWord(each));
  orderOf(shuffled)(again);
  expect(titles(again)).toEqual(["c", "a", "b"]);
});
