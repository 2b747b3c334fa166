import type { ComponentType } from "react";
import type { ExamQuestion } from "@/data/client/examQuestions";
import { ItemFive } from "./ItemFive";
import { ItemPart } from "./ItemPart";

type Kind = ExamQuestion["type"];

export type PageProps<Type extends Kind = Kind> = {
  question: Extract<ExamQuestion, { type: Type }>;
};

/** What draws each kind of page. */
const pages: { [Type in Kind]?: ComponentType<PageProps<Type>> } = {
  Part: ItemPart,
  "5": ItemFive,
};

export const pageOf = (question: ExamQuestion) =>
  pages[question.type] as ComponentType<PageProps> | undefined;
