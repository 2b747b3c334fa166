/** A test that warns has found a fault, or says that it expects the warning by taking it in itself. */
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
