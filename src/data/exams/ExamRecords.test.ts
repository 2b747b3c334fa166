import { userdb } from "../queries";
import { openGuestContext } from "../userContext";
import { ExamRecords } from "./ExamRecords";

jest.mock("../contentDatabase");

beforeAll(openGuestContext);

const add = (created_at: string, done: number, meta: string | null = null) =>
  userdb().executeSql(
    `INSERT INTO exam_records (book_code, chapter, created_at, done, meta)
     VALUES ('XEN01', '第一回', ?, ?, ?)`,
    [created_at, done, meta],
  );

test("the latest day comes first, on each day the unfinished attempt", async () => {
  await add("2025-02-28T02:00:00.000Z", 1);
  await add("2025-03-01T16:30:00.000Z", 1);
  await add("2025-03-01T01:00:00.000Z", 0);
  const rows = await ExamRecords.ofBook("XEN01");
  expect(rows.map(({ created_at }) => created_at.slice(0, 13))).toEqual([
    "2025-03-01T01",
    "2025-03-01T16",
    "2025-02-28T02",
  ]);
});

test.each([null, "{", "null", "{}", '{"examQuestions":[],"examSettings":{}}'])(
  "an attempt stored as %j can't be opened",
  async (meta) => {
    const { insertId } = await add("2025-03-02", 1, meta);
    expect(await ExamRecords.find(insertId!)).toBeNull();
  },
);

test("questions that an older version stored as they were sent are made whole", async () => {
  const examQuestions = [{ type: "Part", code: "1", article: null, options: null }];
  const answers = { "7": null };
  const meta = JSON.stringify({ examQuestions, examSettings: {}, answers });
  const { insertId } = await add("2025-03-02", 0, meta);
  expect((await ExamRecords.find(insertId!))?.meta).toMatchObject({
    examQuestions: [{ type: "Part", code: "1", article: "", options: [] }],
    answers,
  });
});
