import { german } from "./german/exam";
import { gept } from "./gept/exam";
import { jlpt } from "./jlpt/exam";
import { topik } from "./topik/exam";
import { toeic } from "./toeic/exam";
import type { Spoken } from "../recording/spoken";
import type { Exam } from "./types";

export const exams: Exam[] = [toeic, jlpt, topik, gept, german];

/** What all pages, and the questions on them, say. */
export const examTexts = (): Spoken[] =>
  exams
    .flatMap(({ rounds }) => rounds.flatMap(({ items }) => items))
    .flatMap((item): { spoken?: Spoken }[] =>
      "content" in item ? [item, ...item.content] : [item],
    )
    .flatMap(({ spoken }) => (spoken ? [spoken] : []));
