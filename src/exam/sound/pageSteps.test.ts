import type { ExamQuestion } from "@/data/client/examQuestions";
import { pageSteps } from "./pageSteps";

const picture = { type: "1", audio_url: "a", period: 8 } as ExamQuestion;
const set = {
  type: "3",
  audio_url: "talk",
  period: 0,
  content: [{ audio_url: "1" }, {}, { audio_url: "3" }, { audio_url: "4" }],
} as ExamQuestion;

const shown = (question: ExamQuestion, isTest: boolean) =>
  pageSteps(question, isTest).map((step) => ("wait" in step ? step.wait : step.sound));

test.each([
  ["a picture in a test", picture, true, ["a", 8000]],
  ["a picture in practice", picture, false, ["a"]],
  ["a set in a test", set, true, ["talk", "1", 5000, null, 5000, "3", 5000]],
  ["a set in practice", set, false, ["talk", "1", 5000, null, 5000, "3"]],
  ["a page without a sound", { type: "5" } as ExamQuestion, true, []],
])("%s", (_, question, isTest, steps) => {
  expect(shown(question, isTest)).toEqual(steps);
});
