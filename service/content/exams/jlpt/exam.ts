/*
 * Describes the JLPT N5 test: its code, time limits and round.
 */
import type { Exam } from "../types";
import { firstRound } from "./firstRound";

export const jlpt: Exam = {
  bookCode: "XJA01",
  kind: "JLPT_N5",
  minutes: { reading: 60, listening: 30 },
  rounds: [firstRound],
};
