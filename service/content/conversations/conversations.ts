import { englishGreetings } from "./greetings/book";
import { seoulCafe } from "./seoulCafe";
import { shortEnglish } from "./shortEnglish";
import { tokyoWeekend } from "./tokyo/book";
import type { ConversationBook } from "./types";

export const conversations: ConversationBook[] = [
  englishGreetings,
  shortEnglish,
  tokyoWeekend,
  seoulCafe,
];

/** All that the books say, sentence by sentence. */
export const sentencesOf = ({ sentence, conversation }: ConversationBook) => [
  ...sentence.flatMap(({ section }) => section.flatMap(({ content }) => content)),
  ...conversation.flatMap(({ section }) =>
    section.flatMap(({ content }) => content.conversationData),
  ),
];

/** What all books say. */
export const conversationTexts = () =>
  conversations.flatMap(sentencesOf).map(({ spoken }) => spoken);
