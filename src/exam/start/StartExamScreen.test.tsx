import { act, fireEvent, screen } from "@testing-library/react-native";
import { createStore } from "redux";
import { rootReducer } from "@/app/store";
import type { ExamBookRounds } from "@/data/client/exams";
import { showAlert } from "@/platform/alert";
import { showPages } from "../../../test/showPages";
import { actions as examBook } from "../books/state";
import { openRun } from "../taking/openRun";
import { StartExamScreen } from "./StartExamScreen";

jest.mock("../taking/openRun", () => ({ openRun: jest.fn() }));
jest.mock("@/platform/alert", () => ({ showAlert: jest.fn() }));
jest.mock("./records/useAttempts", () => ({
  useAttempts: () => ({ records: [], completed: [] }),
}));

const toeic: ExamBookRounds = {
  book_code: "XEN01",
  book_name: "多益",
  language_code: 1,
  exam_category: "TOEIC",
  reading_test_duration: 75,
  listening_test_duration: 45,
  chapter: [
    { name: "第一回", is_tested: true },
    { name: "第二回", is_tested: false },
  ],
};
const german = { ...toeic, book_code: "XDE01", language_code: 10, exam_category: "" };

function openPage() {
  const store = createStore(rootReducer);
  showPages(store, { Start: StartExamScreen });
  return (book: ExamBookRounds) =>
    act(() => {
      const selectedExam = { key: book.book_code, status: "ready" as const, data: book };
      store.dispatch(examBook.updateState({ selectedExam }));
    });
}

const press = (role: "button" | "radio" | "checkbox", name: string) =>
  fireEvent.press(screen.getByRole(role, { name }));

test("the exam gets the chosen round, mode and parts, and never those of another test", () => {
  const choose = openPage();
  choose(toeic);
  press("button", "開始測驗");
  expect(showAlert).toHaveBeenCalledWith(
    expect.objectContaining({ title: "請選擇回數", message: "請選擇欲測驗回數" }),
  );
  expect(openRun).not.toHaveBeenCalled();

  press("radio", "第二回");
  press("checkbox", "Part 6");
  press("checkbox", "Part 2");
  press("button", "開始測驗");
  expect(openRun).toHaveBeenLastCalledWith("ExamScreen", {
    bookCode: "XEN01",
    bookName: "多益",
    chapter: "第二回",
    examSettings: {
      examMode: "practice",
      examSection: ["PART 2", "PART 6", "LISTENING TEST", "READING TEST"],
      languageCode: 1,
      readingTestDuration: 4500,
      listeningTestDuration: 2700,
    },
  });

  choose(german);
  expect(screen.queryAllByRole("checkbox")).toEqual([]);
  expect(screen.queryByRole("radio", { name: "擬真模式" })).toBe(null);
  press("button", "開始測驗");
  const settings = expect.objectContaining({ examMode: "practice", examSection: [] });
  expect(openRun).toHaveBeenLastCalledWith(
    "ExamScreen",
    expect.objectContaining({ bookCode: "XDE01", examSettings: settings }),
  );

  choose(toeic);
  expect(screen.getByRole("checkbox", { name: "Part 6" })).not.toBeChecked();
});
