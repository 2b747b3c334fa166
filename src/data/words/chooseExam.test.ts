import { decoratorExams, type QuestionKind, type QuestionRow } from "./chooseExam";

const today = "2024-03-05";

/** A question that was never answered; a test names only what it is about. */
const about = (
  word: string,
  type: QuestionKind = "spelling",
  record: Partial<QuestionRow> = {},
) => ({ word, type, ...record }) as QuestionRow;

/** Answered on a day; the word keeps this much strength. */
const answered = (day: string, isRight: boolean, remain = 0): Partial<QuestionRow> => ({
  word_update_at: day,
  spelling_update_at: day,
  is_latest_spelling_correct: isRight ? 1 : 0,
  remain_ebbinghaus: remain,
  last_learned_ebbinghaus: remain,
  learned_days: 20,
});

const words = (questions: QuestionRow[]) => questions.map(({ word }) => word);
const numbers = (count: number) => [...Array(count).keys()].map(String);

test("open questions come first, then today's wrong ones, then the right ones", () => {
  const exam = decoratorExams(
    [
      about("right", "spelling", answered(today, true)),
      about("wrong, half known", "spelling", answered(today, false, 0.5)),
      about("wrong", "spelling", answered(today, false)),
      about("known", "spelling", answered("2024-03-01", true, 0.9)),
      about("new"),
    ],
    today,
  );
  expect(words(exam)).toEqual(["new", "known", "wrong", "wrong, half known", "right"]);
});

test("another kind of question on an answered word is still open", () => {
  const record = answered(today, false);
  const exam = decoratorExams(
    [about("sun", "spelling", record), about("sun", "listening", record)],
    today,
  );
  expect(exam.map(({ type }) => type)).toEqual(["listening", "spelling"]);
});

test("an exam asks 20 questions about as many words as there are", () => {
  const kinds = ["spelling", "listening", "sentence"] as const;
  const onEach = (count: number) =>
    numbers(count).flatMap((word) => kinds.map((kind) => about(word, kind)));

  const few = decoratorExams(onEach(7), today);
  expect(few).toHaveLength(20);
  expect(new Set(words(few.slice(0, 7))).size).toBe(7);
  expect(new Set(few).size).toBe(20);

  expect(new Set(words(decoratorExams(onEach(30), today))).size).toBe(20);
});
