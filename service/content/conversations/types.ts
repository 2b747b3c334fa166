import type {
  ConversationScript,
  DialogueLine,
  SentenceExamItem,
  SentenceItem,
} from "@/data/client/conversation";
import type { Spoken } from "../recording/spoken";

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

/** What its recording says is for the service alone. */
type Recorded = { spoken: Spoken };

/** The words are those of the sentence exam. */
export type Sentence = SentenceItem & Required<SentenceExamItem> & Recorded;

export type Dialogue = Omit<ConversationScript, "conversationData" | "language"> & {
  conversationData: (DialogueLine & Recorded)[];
};
