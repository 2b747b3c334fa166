import { shuffle } from "@/data/textTools";
import type { DecoratedWord } from "@/data/words/DecoratedWord";
import { byTitle } from "@/shared/list/byTitle";

/** Sorts in place. Words that are equal keep their order. */
export type SortOrder = (words: DecoratedWord[]) => void;

const byPlace: SortOrder = (words) =>
  words.sort((a, b) => a.word_position - b.word_position);
const forwards: SortOrder = (words) => words.sort(byTitle);
const backwards: SortOrder = (words) => words.sort((a, b) => byTitle(b, a));
/** The least remembered first. */
const byProgress: SortOrder = (words) => words.sort((a, b) => a.progress - b.progress);
const atRandom: SortOrder = (words) => words.splice(0, words.length, ...shuffle(words));

/** By the id of their option. */
export const sortOrders = [byPlace, forwards, backwards, byProgress, atRandom];

/** The order in which these words are shown, for the same words when they are loaded again. */
export function orderOf(shown: readonly DecoratedWord[]): SortOrder {
  const places = new Map(shown.map(({ id }, index) => [id, index]));
  const place = ({ id }: DecoratedWord) => places.get(id) ?? shown.length;
  return (words) => words.sort((a, b) => place(a) - place(b));
}
