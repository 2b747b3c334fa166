import type { Round } from "../types";
import { part5 } from "./first/part5";

export const firstRound: Round = { name: "第一回", items: [...part5] };
