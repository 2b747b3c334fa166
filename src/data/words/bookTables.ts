/**
 * The quoted names of a word book's two tables. Codes also reach the phone from notifications and
 * advertisements: one that could change what a statement or an address means is refused here.
 */
export function bookTables(code: string): { words: string; tests: string } {
  if (!/^[\w-]+$/.test(code)) throw new Error("unusable book code");
  return { words: `"book_${code}_words"`, tests: `"book_${code}_tests"` };
}
