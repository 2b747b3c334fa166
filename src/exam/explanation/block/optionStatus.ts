import { optionLetters, placeOfAnswer } from "../../answer";

/** What marks an option: the right answer, and the place of what the learner chose. */
export type Verdict = {
  answer?: string | number;
  inputIndex?: number | null;
  /** Shows the right option to somebody who chose none. */
  isRevealed: boolean;
};

export type OptionStatus = "regular" | "correct" | "wrong" | "real_answer";

export function getOptionStatus(
  { answer, inputIndex, isRevealed }: Verdict,
  index: number,
): OptionStatus {
  const right = placeOfAnswer(answer);
  if (index === inputIndex) return index === right ? "correct" : "wrong";
  const isMissed = typeof inputIndex === "number" ? inputIndex !== right : isRevealed;
  return isMissed && index === right ? "real_answer" : "regular";
}

export type OptionType = "letter" | "number";

/** "(A)" or "(1)". */
export const labelOf = (index: number, type: OptionType) =>
  `(${type === "letter" ? (optionLetters[index] ?? "") : index + 1})`;
