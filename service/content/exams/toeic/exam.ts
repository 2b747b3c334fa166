/*
 * Describes the TOEIC book: its code, its time limits and two rounds in order.
 */
import type { Exam } from "../types";
import { firstRound } from "./firstRound";
import { secondRound } from "./secondRound";

export const toeic: Exam = {
  bookCode: "XEN01",
  kind: "TOEIC",
  minutes: { reading: 75, listening: 45 },
  rounds: [firstRound, secondRound],
};
