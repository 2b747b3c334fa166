import type { Exam } from "../types";
import { firstRound } from "./firstRound";

export const topik: Exam = {
  bookCode: "XKO01",
  kind: "TOPIK_I",
  minutes: { reading: 60, listening: 40 },
  rounds: [firstRound],
};
