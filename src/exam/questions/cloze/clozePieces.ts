type ClozePiece = {
  text: string;
  /** Of a blank: its place among them. */
  blank?: number;
};

/** Takes a text apart at the marks around its blanks: "A【131】B" is a text, a blank and a text. */
export const clozePieces = (text: string, start: string, end: string): ClozePiece[] =>
  text
    .split(start)
    .flatMap((part) => part.split(end))
    .map((piece, at) =>
      at % 2 ? { text: piece, blank: (at - 1) / 2 } : { text: piece },
    );

/** Which of the blanks have a chip on the sheet: the one at hand and its neighbours. */
export function getShowIndex(position: number, count: number): number[] {
  const first = Math.max(Math.min(position - 1, count - 3), 0);
  return [first, first + 1, first + 2].filter((place) => place < count);
}
