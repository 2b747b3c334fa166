import { conversationBook } from "../writing";
import { dialogues } from "./dialogues";
import { sentenceChapters } from "./sentences";

export const englishGreetings = conversationBook("CEN01", {
  sentence: sentenceChapters,
  conversation: dialogues,
});
