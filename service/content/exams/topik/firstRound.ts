import type { Round } from "../types";
import { blanks, order, topics } from "./first/sentences";
import { mainIdeas, sameContent } from "./first/texts";

export const firstRound: Round = {
  name: "第一回",
  items: [...topics, ...blanks, ...sameContent, ...mainIdeas, ...order],
};
