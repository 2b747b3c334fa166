import type { ExamQuestion } from "@/data/client/examQuestions";
import type { ExamMarks, ExamSection, ExamSettings } from "@/data/exams/attempt";

/** Practice may be for some parts only; a test takes the whole round. */
export function chosenItems(
  items: ExamQuestion[],
  { examMode, examSection }: Pick<ExamSettings, "examMode" | "examSection">,
): ExamQuestion[] {
  if (examMode !== "practice" || examSection.length === 0) return items;
  return items.filter(({ part }) => examSection.includes(part));
}

/**
 * The page at which an interrupted test goes on: the first of its later half, once a question there
 * has an answer, otherwise the first of all.
 */
export function pageToGoOnAt(
  items: ExamQuestion[],
  answers: ExamMarks["answers"],
): number {
  const half = items.findLastIndex(
    ({ category }, index) => index > 0 && category !== items[index - 1].category,
  );
  const isReached = buildExamList(items.slice(half)).some(({ content }) =>
    content.some(({ title }) => answers[title]),
  );
  return half > 0 && isReached ? half : 0;
}

/** What the state holds of a run's items, opened at a page. */
export const openedAt = (examQuestions: ExamQuestion[], examIndex = 0) => ({
  examQuestions,
  examList: buildExamList(examQuestions),
  examIndex,
  examSubIndex: 0,
  pageCode: getPageCode(examQuestions, examIndex, 0),
  listeningState: { done: examQuestions[examIndex - 1]?.category === "listening" },
  firstListeningIndex: examQuestions.findIndex(
    ({ category }) => category === "listening",
  ),
  firstQuestionIndex: examQuestions.findIndex(({ type }) => type !== "Part"),
});

/** The code that names a page, and under which its pin is kept. */
export function getPageCode(
  questions: ExamQuestion[] | null,
  index: number,
  subIndex: number,
): string {
  const question = questions?.[index];
  if (!question) return "";
  return "content" in question ? (question.content[subIndex]?.code ?? "") : question.code;
}

/** One section for each part and half of the exam, in the order in which they first come up. */
export function buildExamList(items: ExamQuestion[]): ExamSection[] {
  const sections = new Map<string, ExamSection>();
  for (const [index, item] of items.entries()) {
    if (item.type === "Part") continue;
    const { part, category } = item;
    const key = `${category} ${part}`;
    const section = sections.get(key) ?? {
      title: part,
      index: String(sections.size),
      category,
      total: 0,
      content: [],
    };
    sections.set(key, section);
    const questions =
      "content" in item && item.content.length > 0 ? item.content : [item];
    for (const [subIndex, { code }] of questions.entries()) {
      section.content.push({ title: code, index, subIndex });
    }
    section.total = section.content.length;
  }
  return [...sections.values()];
}
