import { englishGreetings } from "./greetings/book";
import { shortEnglish } from "./shortEnglish";
import type { ConversationBook } from "./types";

export const conversations: ConversationBook[] = [englishGreetings, shortEnglish];

/** All that the books say, sentence by sentence. */
export const sentencesOf = ({ sentence, conversation }: ConversationBook) => [
  ...sentence.flatMap(({ section }) => section.flatMap(({ content }) => content)),
  ...conversation.flatMap(({ section }) =>
    section.flatMap(({ content }) => content.conversationData),
  ),
];
