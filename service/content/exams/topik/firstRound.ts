/*
 * Lays out the first round, listening before reading. Only the blanks and the posters get an
 * introduction added here, and the ordering questions stand between the two groups of long texts.
 */
import type { Round } from "../types";
import { introduction } from "../writing/reading";
import { listening } from "./first/listening";
import { longTexts1, longTexts2, posters } from "./first/posters";
import { blanks, order, topics } from "./first/sentences";
import { mainIdeas, sameContent } from "./first/texts";

export const firstRound: Round = {
  name: "第一回",
  items: [
    ...listening,
    ...topics,
    introduction("填空", "(　　　)에 들어갈 말로 가장 알맞은 것을 고르십시오."),
    ...blanks,
    introduction("看圖片選出答案", "그림을 보고 맞는 것을 고르십시오."),
    ...posters,
    ...sameContent,
    ...mainIdeas,
    ...longTexts1,
    ...order,
    ...longTexts2,
  ],
};
