/** A short label two by two, as it stands in a speech bubble. What is longer is cut off. */
export function inTwoLines(text: string | null | undefined): string {
  const letters = [...(text ?? "")];
  return `${letters.slice(0, 2).join("")}\n${letters.slice(2, 4).join("")}`;
}
