import { attempt } from "@/kit/failure";
import { goTo, openOver } from "@/kit/navigation";
import { actions as learn } from "@/kit/slices/learn";
import { useAppDispatch } from "@/kit/store";
import { Book } from "@/data/Book";
import type { StudyRecord } from "@/data/LearningRecord";
import { Word } from "@/data/words/Word";
import { checkLoginStatus } from "@/widgets/hooks/useCheckLoginStatus";

type Opened = StudyRecord & {
  /** The study language. */
  language_name?: string | null;
};

/** Opens what was studied, and notes in the diary that it is studied today. */
export function useOpenLearnRecord() {
  const dispatch = useAppDispatch();

  return (record: Opened) =>
    attempt(
      openLearnRecord(record).then((isStudied) => {
        // Without a day of its own, a record is one of today.
        if (isStudied) dispatch(learn.addRecord({ ...record, created_at: undefined }));
      }),
    );
}

/**
 * Opens the place that the record names. Answers whether the learner studies from here on: exams
 * and book audio write the diary by themselves.
 */
export async function openLearnRecord(record: Opened): Promise<boolean> {
  switch (record.area) {
    case "word":
      return openLevel(record);
    case "exam":
      openOver("ExamHomePageScreen", {
        page: "startExam",
        bookParams: { code: record.book_code, chapter: record.level_name },
      });
      return false;
    case "kiv":
      await checkLoginStatus(() => goTo("QR"));
      return false;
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
    goTo("WordsListScreen", { bookCode, levelCode, levelName });
    return true;
  }
  const data = (await Book.getBook(bookCode))[0];
  if (data) goTo("BookDetail", { data });
  return false;
}

function openSection({ book_code: bookCode, level_code, type, language_name }: Opened) {
  const [chapterCode, contentsCode] = level_code.split("|").map((code) => code.trim());
  if (!contentsCode) return false;
  const section = { bookCode, chapterCode, contentsCode };
  if (type === "sentence") {
    goTo("SentenceList", { ...section, language: language_name ?? "" });
  }
  if (type === "conversation") goTo("ConversationList", section);
  return true;
}
