import type { Round } from "../types";
import { part5 } from "./second/part5";

export const secondRound: Round = { name: "第二回", items: [...part5] };
