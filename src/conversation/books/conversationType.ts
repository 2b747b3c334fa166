import type { ConversationType } from "@/data/client/conversation";
import type { TextKey } from "@/i18n/texts/types";

/** The two ways to study a conversation book. */
export const conversationType = {
  sentence: { id: "sentence", label: "Conversation.BookType.Sentence" },
  conversation: { id: "conversation", label: "Conversation.BookType.Conversation" },
} as const satisfies Record<ConversationType, { id: ConversationType; label: TextKey }>;
