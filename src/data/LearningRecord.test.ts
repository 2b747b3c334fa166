import { localDay } from "./clock";
import { LearningRecord } from "./LearningRecord";
import { current } from "./current";
import { openGuestContext } from "./userContext";
import { processorTime } from "../../test/processorTime";
import { aStudyRecord } from "../../test/studyRecord";

jest.mock("./contentDatabase");

beforeAll(openGuestContext);
beforeEach(() => current.userdb?.executeSql("DELETE FROM learning_records"));

const diary = async () =>
  (await LearningRecord.all()).map((row) => [
    row.created_at,
    row.book_code,
    row.level_code,
  ]);

test("a day holds the last place in a book, and each day its own", async () => {
  await LearningRecord.add(aStudyRecord({ created_at: "2024-03-04" }));
  await Promise.all([
    LearningRecord.add(aStudyRecord()),
    LearningRecord.add(aStudyRecord({ level_code: "2", type: "sentence" })),
  ]);
  await LearningRecord.add(aStudyRecord({ level_code: "3", created_at: "2024-03-04" }));

  expect(await diary()).toEqual([
    ["2024-03-04", "WEN01", "3"],
    [localDay(), "WEN01", "2"],
  ]);
  expect((await LearningRecord.all())[1].type).toBe("sentence");
});

test("records of the service don't replace what was studied meanwhile", async () => {
  await LearningRecord.add(aStudyRecord({ level_code: "9" }));
  await LearningRecord.addMissing([
    aStudyRecord({ created_at: "2024-03-03 23:59:00" }),
    aStudyRecord({ created_at: localDay() }),
  ]);

  expect(await diary()).toEqual([
    [localDay(), "WEN01", "9"],
    ["2024-03-03", "WEN01", "1"],
  ]);
});

test("the records of 12,000 days are taken in at once", async () => {
  const day = (index: number) => localDay(new Date(1990, 0, index));
  const records = Array.from({ length: 12_000 }, (_, index) =>
    aStudyRecord({ created_at: day(index) }),
  );
  const time = await processorTime(() => LearningRecord.addMissing(records));
  expect(await diary()).toHaveLength(12_000);
  expect(time).toBeLessThan(5000);
});

test("an area lists its records with their books, newest day first", async () => {
  await current.appdb?.executeSql(
    `INSERT INTO books (code, area, image_url, language_name)
     VALUES ('WEN01', 'word', 'cover.jpg|back.jpg', '英文'), ('WJA01', 'word', NULL, '日語')`,
  );
  await current.appdb?.executeSql(
    `INSERT INTO book_to_tag (book_code, tag_code, tag_name)
     VALUES ('WEN01', 't1', 'a'), ('WEN01', 't2', 'b')`,
  );
  for (const [book_code, created_at] of [
    ["WEN01", "2024-03-04"],
    ["WJA01", "2024-03-05"],
    ["GONE1", "2024-03-05"],
  ]) {
    await LearningRecord.add(aStudyRecord({ book_code, created_at }));
  }
  await LearningRecord.add(aStudyRecord({ book_code: "WEN01", area: "exam" }));

  expect(await LearningRecord.records("word")).toMatchObject([
    { book_code: "WJA01", image_url: "", tags: null, language_name: "日語" },
    { book_code: "WEN01", image_url: "cover.jpg", tags: "a,b", language_name: "英文" },
  ]);
});
