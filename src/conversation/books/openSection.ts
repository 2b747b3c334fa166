import { goTo } from "@/kit/navigation";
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

/** Opens the section that an entry names: its sentences, or its dialogue. */
export function openSection(
  { book_code: bookCode, level_code, type }: StudyRecord,
  language = "",
) {
  const [chapterCode, contentsCode = ""] = level_code
    .split("|")
    .map((code) => code.trim());
  const section = { bookCode, chapterCode, contentsCode };
  if (type === "sentence") goTo("SentenceList", { ...section, language });
  if (type === "conversation") goTo("ConversationList", section);
}
