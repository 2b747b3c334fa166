import type { Exam } from "../types";
import { firstRound } from "./firstRound";

/** A short test of no official kind. */
export const german: Exam = {
  bookCode: "XDE01",
  kind: "",
  minutes: { reading: 15, listening: 10 },
  rounds: [firstRound],
};
