/**
 * A test fails when the code that it runs prints a warning or an error. One that expects a warning
 * puts its own function in the place of `console.warn`.
 */
let said: unknown[][] = [];

for (const kind of ["warn", "error"] as const) {
  const print = console[kind];
  console[kind] = (...words: unknown[]) => {
    said.push(words);
    print(...words);
  };
}

afterEach(() => {
  const all = said;
  said = [];
  expect(all).toEqual([]);
});
