import type { Round } from "../types";
import { readingPart1 } from "./readingPart1";

export const firstRound: Round = { name: "第一回", items: [...readingPart1] };
