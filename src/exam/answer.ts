/** Options are told apart by letters, by their place. */
export const optionLetters = ["A", "B", "C", "D", "E", "F", "G"] as const;

/** The place of the right option, from 0: "C", "3" and 3 are the third. -1 when none is named. */
export function placeOfAnswer(answer: string | number | undefined): number {
  const letter = optionLetters.findIndex((each) => each === answer);
  if (letter >= 0) return letter;
  const place = Number(answer || NaN);
  return Number.isInteger(place) && place > 0 ? place - 1 : -1;
}
