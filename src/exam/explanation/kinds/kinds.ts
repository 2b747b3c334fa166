import type { ComponentType } from "react";
import type { ExamQuestion } from "@/data/client/examQuestions";
import { ExplanationItemFive } from "./ExplanationItemFive";
import { ExplanationItemNine } from "./ExplanationItemNine";
import { ExplanationItemOne } from "./ExplanationItemOne";
import { ExplanationItemSeven } from "./ExplanationItemSeven";
import { ExplanationItemSix } from "./ExplanationItemSix";
import { ExplanationItemThree } from "./ExplanationItemThree";
import { ExplanationItemTwelve } from "./ExplanationItemTwelve";
import { ExplanationItemTwo } from "./ExplanationItemTwo";

type Kind = Exclude<ExamQuestion["type"], "Part">;

export type ExplanationProps<Type extends Kind> = {
  question: ExamQuestion & { type: Type };
};

/** What explains each kind of question. */
const kinds: { [Type in Kind]: ComponentType<ExplanationProps<Type>> } = {
  "1": ExplanationItemOne,
  "2": ExplanationItemTwo,
  "3": ExplanationItemThree,
  "4": ExplanationItemThree,
  "5": ExplanationItemFive,
  "6": ExplanationItemSix,
  "7": ExplanationItemSeven,
  "8": ExplanationItemOne,
  "9": ExplanationItemNine,
  "10": ExplanationItemNine,
  "11": ExplanationItemTwelve,
  "12": ExplanationItemTwelve,
  "13": ExplanationItemTwo,
  "14": ExplanationItemTwelve,
};

/** None for introductions, and for a kind that this version doesn't know yet. */
export const explanationOf = (question: ExamQuestion) =>
  (kinds as Record<string, ComponentType<{ question: ExamQuestion }> | undefined>)[
    question.type
  ];
