import { zhTw } from "@/i18n/texts/zhTw";
import {
  areAllChosen,
  examSectionOf,
  sectionsOf,
  togglePart,
  toggleSections,
} from "./choice";
import type { PartChoice } from "./choice";
import { examParts } from "./examParts";

const choose = (...labels: string[]) =>
  labels.reduce<PartChoice>((chosen, label) => togglePart(label, chosen), []);

test.each<[string, string, string[], string[]]>([
  [
    "TOEIC names the introduction of each half",
    "TOEIC",
    ["PART 6", "PART 2"],
    ["PART 2", "PART 6", "LISTENING TEST", "READING TEST"],
  ],
  ["one half alone", "TOEIC", ["PART 7"], ["PART 7", "READING TEST"]],
  ["nothing chosen: the whole round", "TOEIC", [], []],
  ["pressed twice", "JLPT_N5", ["讀解もんだい1", "讀解もんだい1"], []],
  ["TOPIK II reports like the others", "TOPIK_II", ["閱讀14"], ["閱讀14"]],
  ["parts of another test", "JLPT_N5", ["PART 5"], []],
  ["a test of no kind", "", ["PART 5"], []],
  ["a kind that is new to the app", "constructor", ["PART 5"], []],
])("%s", (_name, kind, pressed, examSection) => {
  expect(examSectionOf(kind, choose(...pressed))).toEqual(examSection);
});

test("a press on a section takes all of it, and only when it is full gives it up", () => {
  const sections = sectionsOf("JLPT_N4");
  const [words] = sections;
  const full = toggleSections([words], choose("言語知識もんだい2", "聽解もんだい1"));
  expect(examSectionOf("JLPT_N4", full)).toEqual([
    "言語知識もんだい1",
    "言語知識もんだい2",
    "言語知識もんだい3",
    "言語知識もんだい4",
    "言語知識もんだい5",
    "聽解もんだい1",
  ]);
  expect(toggleSections([words], full)).toEqual(["聽解もんだい1"]);
  expect(areAllChosen(sections, full)).toBe(false);
  const all = toggleSections(sections, full);
  expect(areAllChosen(sections, all)).toBe(true);
  expect(toggleSections(sections, all)).toEqual([]);
});

test("every part has a name", () => {
  const titles = Object.values(examParts).flatMap((sections) =>
    sections.flatMap(({ title, parts }) => [title, ...parts.map((part) => part.title)]),
  );
  expect(titles.filter((title) => !zhTw[title])).toEqual([]);
});
