import type { ExamBookRounds } from "@/data/client/exams";
import { examSettingsOf } from "./examSettings";

const aBook = (changes: Partial<ExamBookRounds> = {}): ExamBookRounds => ({
  book_code: "XEN01",
  book_name: "TOEIC",
  language_code: 1,
  exam_category: "TOEIC",
  reading_test_duration: 75,
  listening_test_duration: 45,
  chapter: [],
  ...changes,
});

test("a practice run gets its parts, and both halves their seconds", () => {
  expect(examSettingsOf(aBook(), "practice", ["PART 3"])).toEqual({
    examMode: "practice",
    examSection: ["PART 3", "LISTENING TEST"],
    languageCode: 1,
    readingTestDuration: 4500,
    listeningTestDuration: 2700,
  });
  expect(examSettingsOf(aBook(), "test", ["PART 3"]).examSection).toEqual([]);
});

test.each([0, undefined as unknown as number])("a book with %s minutes", (minutes) => {
  const book = aBook({
    reading_test_duration: minutes,
    listening_test_duration: minutes,
  });
  expect(examSettingsOf(book, "test", [])).toMatchObject({
    readingTestDuration: 60,
    listeningTestDuration: 2700,
  });
});
