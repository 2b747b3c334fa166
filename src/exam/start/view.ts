import type { ExamBookState } from "../books/state";

type View = "nothing" | "loading" | "failed" | "settings";

/** What stands below the name of the chosen book. */
export function startView({
  myExamBooks,
  selectedExam,
  bookParams,
}: Pick<ExamBookState, "myExamBooks" | "selectedExam" | "bookParams">): View {
  if (selectedExam.data) return "settings";
  if (selectedExam.key) return selectedExam.status === "failed" ? "failed" : "loading";

  // Nothing is chosen yet: a study record waits for the learner's books.
  if (myExamBooks.status === "failed" && (bookParams || !myExamBooks.data))
    return "failed";
  return bookParams ? "loading" : "nothing";
}
