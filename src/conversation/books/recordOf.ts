import type { ConversationBook } from "@/kit/routes";
import type {
  ConversationChapter,
  ConversationSection,
  ConversationType,
} from "@/data/client/conversation";
import type { StudyRecord } from "@/data/LearningRecord";

/** The entry that a section leaves in the study diary. */
export const recordOf = (
  book: ConversationBook,
  chapter: ConversationChapter,
  section: ConversationSection,
  type: ConversationType,
): StudyRecord => ({
  area: "conversation",
  book_code: book.code ?? "",
  book_name: book.name ?? "",
  volume: "",
  page_number: "",
  track_number: "",
  level_code: `${chapter.code} | ${section.code}`,
  level_name: `${section.code} ${section.title}`,
  type,
});
