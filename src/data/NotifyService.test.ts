import { NotifyService } from "./NotifyService";
import { current } from "./current";
import { openGuestContext } from "./userContext";
import { dayFromNow } from "../../test/dayFromNow";

jest.mock("./contentDatabase");
jest.mock("@/platform/log");

const day = (fromNow: number) => dayFromNow(fromNow).replaceAll("-", "/");

const insert = (columns: string, ...rows: unknown[][]) =>
  current.appdb?.executeSql(
    `INSERT INTO notify (${columns}) VALUES ${rows
      .map((row) => `(${row.map((value) => JSON.stringify(value)).join()})`)
      .join()}`.replaceAll('"', "'"),
  );

beforeAll(openGuestContext);

test("events run from their first to their last day, the newest first", async () => {
  await insert(
    "id, type, active, promote_sdate, promote_edate",
    [1, "promote", 1, day(-9), day(0)],
    [2, "promote", 1, day(0), day(9)],
    [3, "promote", 1, day(-9), day(-1)],
    [4, "promote", 1, day(1), day(9)],
    [5, "promote", 0, day(-9), day(9)],
    [10, "promote", 1, day(-9), day(9)],
  );
  const ids = (await NotifyService.GetEvents()).map(({ id }) => id);
  expect(ids).toEqual(["10", "2", "1"]);
});

test("new books come with what the catalogue knows, unknown ones last", async () => {
  await current.appdb?.executeSql(
    `INSERT INTO books (id, code, slogan, area, public_date) VALUES
     (7, 'W1', 'Words', 'word', '2024-01-01'), (8, 'X1', 'Exam', 'exam', '2024-02-01')`,
  );
  await insert(
    "type, active, book_code",
    ["newBook", 1, "GONE"],
    ["newBook", 1, "W1"],
    ["newBook", 1, "X1"],
  );
  const [first, second, third] = await NotifyService.GetNewBooks();
  expect([first.id, second]).toMatchObject(["8", { code: "W1", title: "Words" }]);
  expect(third).toMatchObject({ code: null, area: null, iconText: "" });
});
