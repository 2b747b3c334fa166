import { conversationBook } from "../writing";
import { dialogues } from "./dialogues";
import { sentenceChapters } from "./sentences";

export const tokyoWeekend = conversationBook("CJA01", {
  sentence: sentenceChapters,
  conversation: dialogues,
});
