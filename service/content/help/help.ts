import { areaNames, type Language, type Text } from "../catalogue/translations";
import { bookAudio } from "./bookAudio";
import { exams } from "./exams";
import { words } from "./words";

/** The answer's paragraphs hold HTML. Buttons and pages go by their names in the app. */
export type Question = { question: Text; answer: Text[] };

const topics = { word: words, exam: exams, kiv: bookAudio };

/** What learners often ask, in their language. */
export function helpIn(language: Language) {
  return Object.entries(topics).map(([id, questions]) => ({
    topic: { id, name: areaNames[id as keyof typeof topics][language] },
    data: questions.map(({ question, answer }, index) => ({
      id: `${id}-${index + 1}`,
      question: question[language],
      answer: answer.map((part) => `<p>${part[language]}</p>`).join(""),
    })),
  }));
}
