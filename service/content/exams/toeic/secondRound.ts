/*
 * Joins the second round in the order learners meet it: listening, the introduction to reading,
 * then parts 5 to 7, each after its own introduction.
 */
import type { Round } from "../types";
import { introductions } from "./introductions";
import { listening } from "./second/listening";
import { part5 } from "./second/part5";
import { part6, part7 } from "./second/texts";

export const secondRound: Round = {
  name: "第二回",
  items: [
    ...listening,
    introductions.reading,
    introductions.part5,
    ...part5,
    introductions.part6,
    ...part6,
    introductions.part7,
    ...part7,
  ],
};
