import type { WordExamQuestion } from "../state";

export type QuestionProps = {
  question: WordExamQuestion;
  /** The book's study language. */
  languageCode: number | "";
  /** Told once for each question. The next one comes after the pause, in milliseconds. */
  onAnswer: (isCorrect: boolean, pause?: number) => void;
};
