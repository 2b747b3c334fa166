import { goTo, openOver } from "@/kit/navigation";
import { Book } from "@/data/Book";
import type { StudyRecord } from "@/data/LearningRecord";
import { Word } from "@/data/words/Word";
import { checkLoginStatus } from "@/widgets/hooks/useCheckLoginStatus";

type Opened = StudyRecord & {
  /** The study language. */
  language_name?: string | null;
};

/** Opens what was studied, at the place that the record names. */
export async function openLearnRecord(record: Opened) {
  switch (record.area) {
    case "word":
      return openLevel(record);
    case "exam":
      return openOver("ExamHomePageScreen", {
        page: "startExam",
        bookParams: { code: record.book_code, chapter: record.level_name },
      });
    case "kiv":
      return checkLoginStatus(() => goTo("QR"));
    case "conversation":
      return openSection(record);
  }
}

/**
 * The record may have come from another phone: a book that is not on this one opens its page, from
 * where it can be fetched.
 */
async function openLevel({
  book_code: bookCode,
  level_code: levelCode,
  level_name: levelName,
}: Opened) {
  if (await Word.isWordBookDownloaded(bookCode)) {
    return goTo("WordsListScreen", { bookCode, levelCode, levelName });
  }
  const data = (await Book.getBook(bookCode))[0];
  if (data) goTo("BookDetail", { data });
}

function openSection({ book_code: bookCode, level_code, type, language_name }: Opened) {
  const [chapterCode, contentsCode] = level_code.split("|").map((code) => code.trim());
  if (!contentsCode) return;
  const section = { bookCode, chapterCode, contentsCode };
  if (type === "sentence") {
    goTo("SentenceList", { ...section, language: language_name ?? "" });
  }
  if (type === "conversation") goTo("ConversationList", section);
}
