import { languageFrom } from "../../content/catalogue/translations";
import { exams } from "../../content/exams/exams";
import type { Item } from "../../content/exams/types";
import { number, object, text, valuesByName } from "../../http/fields";
import { get, post } from "../../http/routes";
import { okData, refuse } from "../family";
import { judge } from "./judging";

/** The questions of a round, and what became of a learner's answers. */
export const rounds = [
  get("/exam/getExamItems/:code", ({ params: { code }, query }) => {
    const found = roundOf(code, query.get("chapter"));
    return found ? okData(found.round.items.map(asSent)) : refuse(499);
  }),

  post(
    "/examAnswer/answers",
    {
      memberId: text,
      bookCode: text,
      chapter: text,
      startTime: text,
      endTime: text,
      answers: valuesByName(object({ inputIndex: number })),
    },
    ({ body: { bookCode, chapter, answers }, query }) => {
      const found = roundOf(bookCode, chapter);
      if (!found) return refuse(499);
      const language = languageFrom(query.get("lang"));
      return okData(judge(found.exam, found.round, answers, language));
    },
  ),
];

function roundOf(bookCode: string, name: string | null) {
  const exam = exams.find((each) => each.bookCode === bookCode);
  const round = exam?.rounds.find((each) => each.name === name);
  return exam && round && { exam, round };
}

const asSent = (item: Item, index: number) => ({
  id: index + 1,
  position: index + 1,
  ...asLearnersSee(item),
  ...("content" in item && { content: item.content.map(asLearnersSee) }),
});

/** What a question tests and what its recording says is for the service alone. */
const asLearnersSee = (question: object) => ({
  ...question,
  tests: undefined,
  spoken: undefined,
});
