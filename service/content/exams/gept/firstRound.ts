import type { Round } from "../types";
import { introduction } from "../writing/reading";
import { listening } from "./listening";
import { readingPart1 } from "./readingPart1";
import { readingPart2, readingPart3 } from "./texts";

export const firstRound: Round = {
  name: "第一回",
  items: [
    ...listening,
    introduction("Reading Part 1", "Choose the best word or words for each blank."),
    ...readingPart1,
    introduction(
      "Reading Part 2",
      "Read the text. Touch each blank and choose the best answer.",
    ),
    ...readingPart2,
    introduction("Reading Part 3", "Read each text and answer the questions about it."),
    ...readingPart3,
  ],
};
