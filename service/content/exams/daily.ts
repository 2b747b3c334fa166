import { exams } from "./exams";

/** From another book each day, until all books have had their turn; the day counts from anywhere. */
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
