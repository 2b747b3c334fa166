import type { ExamQuestion } from "@/data/client/examQuestions";
import type { ExamAnswerRecord } from "@/data/client/exams";
import { buildExamList, chosenItems, getPageCode, pageToGoOnAt } from "./run";

const item = (code: string, part: string, more: object = {}) =>
  ({ type: "5", code, part, category: "reading", ...more }) as ExamQuestion;

const items = [
  item("P1", "PART 3", { type: "Part", category: "listening" }),
  item("32", "PART 3", {
    type: "3",
    category: "listening",
    content: [{ code: "32" }, { code: "33" }],
  }),
  item("P5", "PART 5", { type: "Part" }),
  item("101", "PART 5"),
  item("102", "PART 5"),
];

test("sections list each question under its part, with its page", () => {
  expect(buildExamList(items)).toEqual([
    {
      title: "PART 3",
      index: "0",
      category: "listening",
      total: 2,
      content: [
        { title: "32", index: 1, subIndex: 0 },
        { title: "33", index: 1, subIndex: 1 },
      ],
    },
    {
      title: "PART 5",
      index: "1",
      category: "reading",
      total: 2,
      content: [
        { title: "101", index: 3, subIndex: 0 },
        { title: "102", index: 4, subIndex: 0 },
      ],
    },
  ]);
});

test.each([
  ["practice", ["PART 5"], ["P5", "101", "102"]],
  ["practice", [], ["P1", "32", "P5", "101", "102"]],
  ["test", ["PART 5"], ["P1", "32", "P5", "101", "102"]],
] as const)("%s of the parts %j", (examMode, examSection, codes) => {
  const chosen = chosenItems(items, { examMode, examSection: [...examSection] });
  expect(chosen.map(({ code }) => code)).toEqual(codes);
});

test.each([
  [1, 1, "33"],
  [1, 2, ""],
  [3, 0, "101"],
  [9, 0, ""],
])("the page at %i, %i is called %j", (index, subIndex, code) => {
  expect(getPageCode(items, index, subIndex)).toBe(code);
});

const answer = {} as ExamAnswerRecord;

test.each([
  ["nothing", {}, 0],
  ["its first half", { 33: answer }, 0],
  ["its second half", { 33: answer, 102: answer }, 2],
  ["its second half, taken back", { 33: answer, 102: null }, 0],
])("a test with answers in %s goes on at its place", (_, answers, page) => {
  expect(pageToGoOnAt(items, answers)).toBe(page);
});
