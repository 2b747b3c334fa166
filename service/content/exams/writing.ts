import type { Tested } from "./tested";
import type { Item } from "./types";

type TextQuestion = {
  code: string;
  article: string;
  chinese: string;
  /** Each with its translation, and what makes it right or wrong. */
  options: [text: string, chinese: string, reason: string][];
  /** A letter in English books, a digit elsewhere, as the option lines of the app read. */
  answer: "A" | "B" | "C" | "D" | "1" | "2" | "3" | "4";
  tests: Tested;
  /** What is worth remembering beyond this question. */
  notes: string[];
};

/** Questions of printed text with options, each with its whole explanation. */
export const textQuestions = (part: string, questions: TextQuestion[]) =>
  questions.map((question) => textQuestion(part, question));

function textQuestion(
  part: string,
  { code, article, chinese, options, answer, tests, notes }: TextQuestion,
): Extract<Item, { type: "5" }> {
  const labels = "ABCD".includes(answer) ? "ABCD" : "1234";
  const texts = options.map(([text]) => text);
  const reasons = options.map(([, , reason], index) => `(${labels[index]}) ${reason}`);

  return {
    type: "5",
    code,
    part,
    category: "reading",
    article,
    options: texts,
    answer,
    tests,
    analyze: {
      pronunciation_source: { title: "題目", options: texts },
      question: article,
      chinese_translation: { title: "中譯", options: options.map(([, text]) => text) },
      chinese_translation_question: chinese,
      resolve: { title: "解析", content: paragraphs(reasons) },
      notes: { title: "補充", content: paragraphs(notes) },
    },
  };
}

const paragraphs = (texts: string[]) => texts.map((text) => `<p>${text}</p>`).join("");
