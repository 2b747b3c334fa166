/*
 * Turns written reading questions into the items of the app; none of them has sound. A question
 * that stands alone carries its answer and explanation itself, while a cloze or a passage set is a
 * page that keeps its questions in `content` and takes its code from the first and last of them.
 * Picture names become addresses through `files`.
 */
import type { Item } from "../types";
import {
  codeOf,
  explain,
  judgedBy,
  textsOf,
  withChinesePoster,
  type Answered,
} from "./explaining";
import { files } from "./files";
import { page } from "./html";

/** Stands before the questions of a part. */
export const introduction = (part: string, article: string): Item => ({
  type: "Part",
  code: part,
  part,
  category: "reading",
  article,
});

/**
 * The article is printed as written and shown again in the explanation beside its translation.
 */
type TextQuestion = Answered & { article: string; chinese: string };

/** Printed text with options. */
export const textQuestions = (part: string, questions: TextQuestion[]) =>
  questions.map(({ article, chinese, ...question }) => ({
    type: "5" as const,
    ...judgedBy(question),
    part,
    category: "reading" as const,
    article,
    options: textsOf(question),
    analyze: explain(question, [article, chinese]),
  }));

type Cloze = {
  /** Blanks are written as 【code】, in both languages. */
  article: string;
  /**
   * Becomes the explanation of the whole page, as it is written, without being split into
   * paragraphs.
   */
  chinese: string;
  /**
   * At least one, in the order of the blanks, because the page's code is read from both ends of
   * the list.
   */
  questions: Answered[];
};

/**
 * `explain` gets no question here: a blank has no wording of its own, so its explanation holds
 * only the options, reasons and notes.
 */
export const clozes = (part: string, texts: Cloze[]): Item[] =>
  texts.map(({ article, chinese, questions }) => ({
    type: "6",
    code: codeOf(questions),
    part,
    category: "reading",
    article,
    content: questions.map((question) => ({
      ...judgedBy(question),
      options: textsOf(question),
      analyze: explain(question),
    })),
    analyze: chinese,
  }));

type Passages = {
  /**
   * A page is either a text or a poster. The builder tells them apart by whether the key `poster`
   * is there, not by its value.
   */
  pages: ({ text: string; chinese: string } | { poster: string })[];
  /**
   * The wording of a question and its translation reach the item only through the explanation.
   */
  questions: (Answered & { question: string; chinese: string })[];
};

/**
 * Article and explanation are both made from `pages`, so each page and its translation keep the
 * same place in their lists. The field a page does not use is an empty string. A text "a\nb"
 * becomes two paragraphs, and readings written as 《一-いち》 are set above the word.
 */
export const passageSets = (part: string, sets: Passages[]): Item[] =>
  sets.map(({ pages, questions }) => ({
    type: "7",
    code: codeOf(questions),
    part,
    category: "reading",
    article: pages.map((each) =>
      "poster" in each
        ? { article: "", image_url: files.picture(each.poster) }
        : { article: page(each.text), image_url: "" },
    ),
    content: questions.map(({ question, chinese, ...answered }) => ({
      ...judgedBy(answered),
      options: textsOf(answered),
      analyze: explain(answered, [question, chinese]),
    })),
    analyze: pages.map((each) =>
      "poster" in each
        ? { article: "", image_url: files.chinesePoster(each.poster) }
        : { article: page(each.chinese), image_url: "" },
    ),
  }));

/** Options to be put in order: {star} marks the place asked for. Their text takes no marks. */
export const sentenceOrders = (
  part: string,
  questions: (Answered & { question: string; chinese: string })[],
): Item[] =>
  questions.map(({ question, chinese, ...answered }) => ({
    type: "8",
    ...judgedBy(answered),
    part,
    category: "reading",
    question,
    options: textsOf(answered),
    analyze: explain(answered, [question.replace("{star}", "★"), chinese]),
  }));

/** A poster, and which statement about it is true. */
export const posterQuestions = (
  part: string,
  questions: (Answered & { poster: string })[],
): Item[] =>
  questions.map(({ poster, ...question }) => ({
    type: "11",
    ...judgedBy(question),
    part,
    category: "reading",
    image_url: files.picture(poster),
    options: textsOf(question),
    analyze: withChinesePoster(explain(question), poster),
  }));

/** A poster to be searched for what a text asks. */
export const posterTexts = (
  part: string,
  questions: (TextQuestion & { poster: string })[],
): Item[] =>
  questions.map(({ poster, article, chinese, ...question }) => ({
    type: "14",
    ...judgedBy(question),
    part,
    category: "reading",
    image_url: files.picture(poster),
    article,
    options: textsOf(question),
    analyze: withChinesePoster(explain(question, [article, chinese]), poster),
  }));
