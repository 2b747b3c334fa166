import type { Explanation, ExplanationContent } from "@/data/client/examQuestions";
import type { Tested } from "../tested";
import { files } from "./files";
import { paragraphs } from "./html";

/** With its translation, and what makes it right or wrong. */
export type Option = [text: string, chinese: string, reason: string];

export type Answered = {
  code: string;
  options: Option[];
  /** A letter in English books, a digit elsewhere, as the option lines of the app read. */
  answer: "A" | "B" | "C" | "D" | "1" | "2" | "3" | "4";
  tests: Tested;
  /** What is worth remembering beyond this question. */
  notes: string[];
  /** Names of a video and a picture that teach what the question is about. */
  lesson?: { video: string; picture: string };
};

export const textsOf = ({ options }: Answered) => options.map(([text]) => text);

export function explain(
  { options, answer, notes, lesson }: Answered,
  question?: [text: string, chinese: string],
) {
  const labels = "ABCD".includes(answer) ? "ABCD" : "1234";
  const reasons = paragraphs(
    options.map(([, , reason], index) => `(${labels[index]}) ${reason}`),
  );
  const withLesson: ExplanationContent = lesson
    ? [
        { video_url: files.video(lesson.video) },
        { image_url: files.picture(lesson.picture) },
        { text: reasons },
      ]
    : reasons;

  return {
    pronunciation_source: { title: "題目", options: options.map(([text]) => text) },
    question: question?.[0],
    chinese_translation: {
      title: "中譯",
      options: options.map(([, chinese]) => chinese),
    },
    chinese_translation_question: question?.[1],
    resolve: { title: "解析", content: withLesson },
    notes: { title: "補充", content: paragraphs(notes) },
  } satisfies Explanation;
}

export const withChinesePoster = (
  explanation: ReturnType<typeof explain>,
  poster: string,
  script?: string,
) => ({
  ...explanation,
  chinese_translation: {
    ...explanation.chinese_translation,
    image: files.chinesePoster(poster),
    article: script,
  },
});

/** A page of several questions has no number of its own. */
export const codeOf = (questions: Answered[]) =>
  `${questions[0].code}-${questions[questions.length - 1].code}`;

/** What the service judges an answer by. */
export const judgedBy = ({ code, answer, tests }: Answered) => ({ code, answer, tests });
