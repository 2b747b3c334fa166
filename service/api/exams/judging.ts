import { text, type Language } from "../../content/catalogue/translations";
import { abilities, kinds, subjects, type Tested } from "../../content/exams/tested";
import type { Exam, Item, Round } from "../../content/exams/types";
import type { AnalysisTable } from "@/data/client/exams";

/** By question code. Withdrawn answers are null. */
export type GivenAnswers = { [code: string]: { inputIndex: number } | null };

type Question = {
  code: string;
  part: string;
  category: Category;
  answer: string;
  tests: Tested;
};
type Category = "listening" | "reading";
type Judged = Question & { isRight: boolean };

/** What the service makes of a learner's answers, by its own key. */
export function judge(
  { kind }: Exam,
  { items }: Round,
  given: GivenAnswers,
  language: Language,
) {
  const judged = items.flatMap(questionsOf).map((question) => ({
    ...question,
    isRight: given[question.code]?.inputIndex === placeOf(question.answer),
  }));
  return {
    analysis: analysisOf(workedOn(judged, given), language),
    score: scoresOf(judged, kind, language),
  };
}

function questionsOf(item: Item): Question[] {
  if (item.type === "Part") return [];
  const { part, category } = item;
  const questions = "content" in item ? item.content : [item];
  return questions.map(({ code, answer, tests }) => ({
    code,
    part,
    category,
    answer,
    tests,
  }));
}

/** Answers are written as letters or as digits. */
const placeOf = (answer: string) =>
  Math.max("ABCDE".indexOf(answer), "12345".indexOf(answer));

/** Practice may leave out parts: they say nothing about the learner. */
function workedOn(judged: Judged[], given: GivenAnswers) {
  const parts = judged.filter(({ code }) => code in given).map(({ part }) => part);
  return parts.length ? judged.filter(({ part }) => parts.includes(part)) : judged;
}

const analysisOf = (judged: Judged[], language: Language) => ({
  questionAnalysis: tables(
    judged,
    ({ part }) => part,
    ({ tests }) => kinds[tests.kind][language],
  ),
  contentAnalysis: tables(
    judged,
    ({ category }) => sections[category][language],
    ({ tests }) => subjects[tests.subject][language],
  ),
  capabilityAnalysis: [
    Object.fromEntries(
      [...groups(judged, ({ tests }) => abilities[tests.ability][language])].map(
        ([ability, questions]) => [ability, Math.round(shareRight(questions) * 100) / 10],
      ),
    ),
  ],
});

type Name = (question: Judged) => string;

const tables = (judged: Judged[], title: Name, description: Name): AnalysisTable[] =>
  [...groups(judged, title)].map(([name, ofTable]) => ({
    title: name,
    data: [...groups(ofTable, description)].map(([description, questions]) => {
      const correctCount = countRight(questions);
      return { description, correctCount, errorCount: questions.length - correctCount };
    }),
  }));

/** In the order in which the names come up. */
function groups(judged: Judged[], name: Name) {
  const found = new Map<string, Judged[]>();
  for (const question of judged) {
    const group = found.get(name(question));
    if (group) group.push(question);
    else found.set(name(question), [question]);
  }
  return found;
}

const countRight = (judged: Judged[]) => judged.filter(({ isRight }) => isRight).length;
const shareRight = (judged: Judged[]) => countRight(judged) / judged.length;

const scoresOf = (judged: Judged[], kind: Exam["kind"], language: Language) =>
  [...groups(judged, ({ category }) => category)].map(([name, questions]) => {
    const category = name as Category;
    return {
      section: sections[category][language],
      score: Math.round(shareRight(questions) * fullScores[kind][category]),
    };
  });

const sections: Record<Category, ReturnType<typeof text>> = {
  listening: text("聽力", "听力", "Listening", "リスニング", "듣기", "Nghe"),
  reading: text("閱讀", "阅读", "Reading", "リーディング", "읽기", "Đọc"),
};

/** The points that each half of the real test gives at most. */
const fullScores: Record<Exam["kind"], Record<Category, number>> = {
  "": { listening: 100, reading: 100 },
  TOEIC: { listening: 495, reading: 495 },
  GEPT_ELEMENTARY: { listening: 120, reading: 120 },
  GEPT_INTERMEDIATE: { listening: 120, reading: 120 },
  JLPT_N4: { listening: 60, reading: 120 },
  JLPT_N5: { listening: 60, reading: 120 },
  TOPIK_I: { listening: 100, reading: 100 },
  TOPIK_II: { listening: 100, reading: 100 },
};
