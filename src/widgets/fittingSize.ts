import { _filterJpWord } from "@/data/textTools";

export type Room = {
  width: number;
  height: number;
  /** Small letters stand above the words. */
  hasReadings?: boolean;
};

/**
 * The size at which a text fits its room. One line of somewhat smaller letters is better than
 * several lines of large ones. Browsers don't shrink texts by themselves.
 */
export function fittingSize(text: string, room: Room, sizes: readonly number[]): number {
  const words = wordsOf(text);
  return (
    sizes.find((size) => size >= sizes[0] * 0.75 && linesOf(words, room, size) === 1) ??
    largestSize(text, room, sizes)
  );
}

/** The largest of the sizes at which a text fits, on as many lines as there is room for. */
export function largestSize(text: string, room: Room, sizes: readonly number[]): number {
  const words = wordsOf(text);
  const lineHeight = room.hasReadings ? 2 : 1.2;
  return (
    sizes.find(
      (size) =>
        linesOf(words, room, size) <= Math.floor(room.height / (size * lineHeight)),
    ) ?? sizes[sizes.length - 1]
  );
}

function wordsOf(text: string): number[] {
  // A line of Thai, Chinese or Japanese may end after any letter.
  return _filterJpWord(text)
    .split(/(?<=[\s-])|(?=[\u0e00-\u0e7f\u3000-\uffef])/)
    .map(widthOf);
}

/** How many lines the words take. A word that is too long for one is never broken. */
function linesOf(widths: number[], { width: lineWidth }: Room, size: number): number {
  const room = lineWidth / size;
  let lines = 1;
  let used = 0;
  for (const width of widths) {
    if (width > room) return Infinity;
    if (used + width > room) {
      lines += 1;
      used = 0;
    }
    used += width;
  }
  return lines;
}

/** About how wide a text is, with its font size as the unit. */
const widthOf = (text: string) =>
  [...text].reduce((width, letter) => width + letterWidth(letter), 0);

function letterWidth(letter: string): number {
  if (/\p{M}/u.test(letter)) return 0;
  if (/[\u1100-\u11ff\u2e80-\uffef]/.test(letter)) return 1;
  if (/[iljtfrI.,;:'!|() ]/.test(letter)) return 0.35;
  return /[mwMWшщжюфы]|\p{Lu}/u.test(letter) ? 0.85 : 0.57;
}
