import type { ComponentType } from "react";
import type { ExamQuestion } from "@/data/client/examQuestions";
import { ItemEight } from "./ItemEight";
import { ItemEleven } from "./ItemEleven";
import { ItemFive } from "./ItemFive";
import { ItemNine } from "./ItemNine";
import { ItemOne } from "./ItemOne";
import { ItemPart } from "./ItemPart";
import { ItemSeven } from "./set/ItemSeven";
import { ItemSix } from "./cloze/ItemSix";
import { ItemTen } from "./ItemTen";
import { ItemThirteen } from "./ItemThirteen";
import { ItemThree } from "./set/ItemThree";
import { ItemTwelve } from "./ItemTwelve";
import { ItemFourteen } from "./ItemFourteen";
import { ItemTwo } from "./ItemTwo";

type Kind = ExamQuestion["type"];

export type PageProps<Type extends Kind = Kind> = {
  question: ExamQuestion & { type: Type };
  /** Lets the page speak again. Null in a test. */
  replayAudio: (() => void) | null;
};

/** What draws each kind of page. */
const pages: { [Type in Kind]: ComponentType<PageProps<Type>> } = {
  Part: ItemPart,
  "1": ItemOne,
  "2": ItemTwo,
  "3": ItemThree,
  "4": ItemThree,
  "5": ItemFive,
  "6": ItemSix,
  "7": ItemSeven,
  "8": ItemEight,
  "9": ItemNine,
  "10": ItemTen,
  "11": ItemEleven,
  "12": ItemTwelve,
  "13": ItemThirteen,
  "14": ItemFourteen,
};

/** None for a kind that this version doesn't know yet. */
export const pageOf = (question: ExamQuestion) =>
  pages[question.type] as ComponentType<PageProps> | undefined;
