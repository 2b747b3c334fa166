type Field = "enTitle" | "chTitle";

/** What a row shows in turn: with each tap the next step. */
export type DisplaySteps = readonly (readonly Field[])[];

const word: Field[] = ["enTitle"];
const meaning: Field[] = ["chTitle"];
const both: Field[] = ["enTitle", "chTitle"];

/** By the id of their option. */
export const displayModes: DisplaySteps[] = [
  [word, both, meaning],
  [both, meaning, word],
  [meaning, word, both],
  [word, meaning, both],
];
