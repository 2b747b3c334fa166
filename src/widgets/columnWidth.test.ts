import { columnWidth } from "./columnWidth";

/** The layout of phones reckons with 32 bits, and so rounds after each step. */
const { fround } = Math;

const widthOfCells = (row: number, columns: number) => {
  const share = fround(parseFloat(columnWidth(columns)));
  const cell = fround(fround(share * row) * fround(0.01));
  return Array<number>(columns)
    .fill(cell)
    .reduce((sum, width) => fround(sum + width));
};

test.each([2, 3, 5, 9])(
  "%d cells stand side by side on phones, however wide",
  (columns) => {
    const rows = Array.from({ length: 5000 }, (_, step) => fround(250 + step / 5));
    expect(rows.filter((row) => widthOfCells(row, columns) > row)).toEqual([]);
  },
);
