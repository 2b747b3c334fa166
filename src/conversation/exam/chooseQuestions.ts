import { shuffle } from "@/data/textTools";
import type { ConversationSentenceState, SentenceExamQuestion } from "../list/state";

const longestRun = 20;

/** The questions of one run, of the kinds that are switched on. */
export const chooseQuestions = (
  all: readonly SentenceExamQuestion[],
  kinds: ConversationSentenceState["examType"],
) => shuffle(all.filter(({ type }) => kinds[type])).slice(0, longestRun);
