import { goTo } from "@/kit/navigation";
import { Book } from "@/data/Book";
import type { StudyRecord } from "@/data/LearningRecord";
import { Word } from "@/data/words/Word";
import { openLearnRecord } from "./openLearnRecord";

jest.mock("@/kit/navigation", () => {
  const open = jest.fn();
  return { goTo: open, openOver: open };
});

const row = { code: "B1", slogan: "Waves" };
const section = { bookCode: "B1", chapterCode: "1", contentsCode: "1-2" };
const sentences = { area: "conversation", type: "sentence" } as const;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(Book, "getBook").mockResolvedValue([row as never]);
});

type Case = [
  name: string,
  record: Partial<StudyRecord>,
  isInstalled: boolean,
  opened: unknown[] | null,
  isStudied: boolean,
];

test.each<Case>([
  [
    "a level",
    { area: "word", level_code: "2", level_name: "Home" },
    true,
    ["WordsListScreen", { bookCode: "B1", levelCode: "2", levelName: "Home" }],
    true,
  ],
  [
    "the page of a book that is not on this phone",
    { area: "word" },
    false,
    ["BookDetail", { data: row }],
    false,
  ],
  [
    "a round of an exam",
    { area: "exam", level_name: "Test 1" },
    false,
    [
      "ExamHomePageScreen",
      { page: "startExam", bookParams: { code: "B1", chapter: "Test 1" } },
    ],
    false,
  ],
  [
    "the login before the scanner",
    { area: "kiv" },
    false,
    ["MemberLogin", { isAppDBDownloaded: true }],
    false,
  ],
  [
    "sentences",
    { ...sentences, level_code: "1 | 1-2" },
    false,
    ["SentenceList", { ...section, language: "" }],
    true,
  ],
  [
    "a dialogue",
    { ...sentences, type: "conversation", level_code: "1|1-2" },
    false,
    ["ConversationList", section],
    true,
  ],
  ["nothing without a section", { ...sentences, level_code: "1" }, false, null, false],
])("a record opens %s", async (_name, record, isInstalled, opened, isStudied) => {
  jest.spyOn(Word, "isWordBookDownloaded").mockResolvedValue(isInstalled);
  const open = { book_code: "B1", level_code: "", ...record } as StudyRecord;
  expect(await openLearnRecord(open)).toBe(isStudied);
  expect(jest.mocked(goTo).mock.calls).toEqual(opened ? [opened] : []);
});
