import type { ExamQuestion } from "@/data/client/examQuestions";
import type { ExamSettings } from "@/data/exams/attempt";
import { wayTo } from "./wayTo";

const halves = (...categories: string[]) =>
  categories.map((category) => ({ category }) as ExamQuestion);
const listeningFirst = halves("listening", "listening", "reading", "reading");
const readingFirst = halves("reading", "reading", "listening", "listening");

test.each([
  ["practice", listeningFirst, 0, 3, "free"],
  ["test", listeningFirst, 0, 1, "in order"],
  ["test", listeningFirst, 0, 2, "in order"],
  ["test", listeningFirst, 2, 3, "free"],
  ["test", listeningFirst, 2, 1, "section is over"],
  ["test", readingFirst, 1, 2, "enters section"],
  ["test", readingFirst, 2, 0, "in order"],
] as const)("%s, %j: from %i to %i is %s", (examMode, examQuestions, from, to, way) => {
  const examSettings = { examMode } as ExamSettings;
  const exam = { examQuestions, examIndex: from, examFinish: false, examSettings };
  expect(wayTo(exam, to)).toBe(way);
  expect(wayTo({ ...exam, examFinish: true }, to)).toBe("explanation");
});
