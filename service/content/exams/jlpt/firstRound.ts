import type { Round } from "../types";
import { grammar } from "./first/grammar";
import { shortTexts } from "./first/shortTexts";
import { vocabulary } from "./first/vocabulary";

export const firstRound: Round = {
  name: "第一回",
  items: [...vocabulary, ...grammar, ...shortTexts],
};
