import type { Round } from "../types";
import { introduction } from "../writing/reading";
import { listening } from "./first/listening";
import { part5 } from "./first/part5";
import { part6 } from "./first/part6";
import { part7 } from "./first/part7";

export const firstRound: Round = {
  name: "第一回",
  items: [
    ...listening,
    introduction(
      "READING TEST",
      "This is the reading test. It has three parts. Work through them in any order, and use the time that is left to check your answers.",
    ),
    introduction(
      "PART 5",
      "A word or phrase is missing in each sentence. Choose the best answer to complete it.",
    ),
    ...part5,
    introduction(
      "PART 6",
      "Words, phrases or whole sentences are missing in the text. Touch a blank and choose the best answer.",
    ),
    ...part6,
    introduction(
      "PART 7",
      "Read each text or pair of texts, and answer the questions about it.",
    ),
    ...part7,
  ],
};
