import type { Exam } from "../types";
import { firstRound } from "./firstRound";

export const gept: Exam = {
  bookCode: "XEN02",
  kind: "GEPT_ELEMENTARY",
  minutes: { reading: 35, listening: 20 },
  rounds: [firstRound],
};
