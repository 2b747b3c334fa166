import type { Round } from "../types";
import { listening } from "./second/listening";
import { part5 } from "./second/part5";
import { part6, part7 } from "./second/texts";

export const secondRound: Round = {
  name: "第二回",
  items: [...listening, ...part5, ...part6, ...part7],
};
