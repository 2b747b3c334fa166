import { exams } from "./exams";

/** Each day another book has its turn, with its next question. `day` counts from any fixed day. */
export function questionOfDay(day: number) {
  const { bookCode, rounds } = exams[day % exams.length];
  const questions = rounds
    .flatMap(({ items }) => items)
    .filter((item) => item.type === "5");
  return {
    bookCode,
    question: questions[Math.floor(day / exams.length) % questions.length],
  };
}
