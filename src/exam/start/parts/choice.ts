import { examParts } from "./examParts";
import type { Section } from "./examParts";

/** The parts of a test, by their labels. */
export type PartChoice = readonly string[];

/** None where the book's test is of no kind known here. */
export const sectionsOf = (kind: string | null | undefined): Section[] =>
  kind && Object.hasOwn(examParts, kind) ? examParts[kind as keyof typeof examParts] : [];

const labelsOf = (sections: readonly Section[]) =>
  sections.flatMap(({ parts }) => parts.map(({ label }) => label));

export const areAllChosen = (sections: readonly Section[], chosen: PartChoice) =>
  labelsOf(sections).every((label) => chosen.includes(label));

export const togglePart = (label: string, chosen: PartChoice): PartChoice =>
  chosen.includes(label) ? chosen.filter((each) => each !== label) : [...chosen, label];

/** A press on a whole section, or on the whole test: all or nothing. */
export function toggleSections(
  sections: readonly Section[],
  chosen: PartChoice,
): PartChoice {
  const labels = labelsOf(sections);
  const others = chosen.filter((label) => !labels.includes(label));
  return areAllChosen(sections, chosen) ? others : [...others, ...labels];
}

/**
 * What the exam keeps of a round: the questions of the chosen parts, and the pages that introduce
 * their sections. An empty list keeps the whole round.
 */
export function examSectionOf(
  kind: string | null | undefined,
  chosen: PartChoice,
): string[] {
  const sections = sectionsOf(kind);
  const introductions = sections.flatMap(({ parts, introduction }) =>
    introduction && parts.some(({ label }) => chosen.includes(label))
      ? [introduction]
      : [],
  );
  return [
    ...labelsOf(sections).filter((label) => chosen.includes(label)),
    ...introductions,
  ];
}
