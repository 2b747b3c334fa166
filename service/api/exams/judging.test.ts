import { textQuestions } from "../../content/exams/writing/reading";
import type { Tested } from "../../content/exams/tested";
import type { Exam } from "../../content/exams/types";
import { judge } from "./judging";

const question = (code: string, part: string, tests: Tested) =>
  textQuestions(part, [
    { code, tests, article: "", chinese: "", options: [], answer: "C", notes: [] },
  ])[0];

const exam: Exam = {
  bookCode: "XEN01",
  kind: "TOEIC",
  minutes: { reading: 75, listening: 45 },
  rounds: [
    {
      name: "第一回",
      items: [
        { type: "Part", code: "P5", part: "PART 5", category: "reading", article: "" },
        question("101", "PART 5", {
          kind: "wordForm",
          subject: "office",
          ability: "grammar",
        }),
        question("102", "PART 5", {
          kind: "wordForm",
          subject: "travel",
          ability: "grammar",
        }),
        question("131", "PART 6", {
          kind: "detail",
          subject: "office",
          ability: "reading",
        }),
      ],
    },
  ],
};

test("counts by what the questions test, over the parts that were worked on", () => {
  const answers = { 101: { inputIndex: 2 }, 102: null };
  expect(judge(exam, exam.rounds[0], answers, "en_us")).toEqual({
    analysis: {
      questionAnalysis: [
        {
          title: "PART 5",
          data: [{ description: "Word form", correctCount: 1, errorCount: 1 }],
        },
      ],
      contentAnalysis: [
        {
          title: "Reading",
          data: [
            { description: "Office", correctCount: 1, errorCount: 0 },
            { description: "Travel", correctCount: 0, errorCount: 1 },
          ],
        },
      ],
      capabilityAnalysis: [{ Grammar: 5 }],
    },
    score: [{ section: "Reading", score: 165 }],
  });
});
