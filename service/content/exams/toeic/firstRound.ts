/*
 * Joins the listening items and the three reading parts into one flat list, with each reading
 * part's introduction placed directly before its questions.
 */
import type { Round } from "../types";
import { introductions } from "./introductions";
import { listening } from "./first/listening";
import { part5 } from "./first/part5";
import { part6 } from "./first/part6";
import { part7 } from "./first/part7";

/**
 * Spread order is item order, so the reading introduction has to come before the one for part 5.
 */
export const firstRound: Round = {
  name: "第一回",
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
