import { _filterJpWord, shuffle } from "@/data/textTools";
import type { SentenceExamItem } from "@/data/client/conversation";

/** A sentence to put together: its words in order, and how they are offered. */
type Puzzle = {
  sentence: string[];
  /** The words of the chips, in the order in which they are offered. */
  chips: string[];
  /** For each place of the sentence, the index of the chip that lies on it. */
  places: (number | null)[];
};

export function newPuzzle(words: Required<SentenceExamItem>["words"]): Puzzle {
  const sentence = [...words]
    .sort((a, b) => Number(a.position) - Number(b.position))
    .map(({ word }) => _filterJpWord(word));
  return { sentence, chips: shuffle(sentence), places: sentence.map(() => null) };
}

/** Lays the chip on the first empty place, or takes it back. */
export function press(puzzle: Puzzle, chip: number): Puzzle {
  const { places } = puzzle;
  const isPlaced = places.includes(chip);
  const place = places.indexOf(isPlaced ? chip : null);
  const next = isPlaced ? null : chip;
  return { ...puzzle, places: places.map((held, at) => (at === place ? next : held)) };
}

/** Whether the word belongs there. Equal words may change places. */
export function isRight({ sentence, chips, places }: Puzzle, place: number): boolean {
  const chip = places[place];
  return chip !== null && chips[chip] === sentence[place];
}

export const isSolved = (puzzle: Puzzle) =>
  puzzle.places.every((_chip, place) => isRight(puzzle, place));
