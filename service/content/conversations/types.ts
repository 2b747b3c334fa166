import type {
  ConversationScript,
  DialogueLine,
  SentenceItem,
} from "@/data/client/conversation";
import type { Spoken } from "../speech/spoken";

/** A conversation book. Its title, cover and description stand in the catalogue. */
export type ConversationBook = {
  bookCode: string;
  sentence: Chapter<Sentence[]>[];
  conversation: Chapter<Dialogue>[];
};

export type Chapter<Content> = {
  code: string;
  title: string;
  section: Section<Content>[];
};

export type Section<Content> = { code: string; title: string; content: Content };

/** The recording is for the service alone. */
export type Sentence = SentenceItem & { spoken: Spoken };

export type Dialogue = Omit<ConversationScript, "conversationData" | "language"> & {
  conversationData: (DialogueLine & { spoken: Spoken })[];
};
