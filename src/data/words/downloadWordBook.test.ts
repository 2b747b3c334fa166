import { waitFor } from "../../../test/waitFor";
import { openUserDatabase, testsScript, wordsScript } from "../../../test/wordBooks";
import { Book } from "../Book";
import type { ContentBook } from "../Book";
import { getWordBookScript } from "../client/wordBooks";
import { downloadWordBook } from "./downloadWordBook";

jest.mock("@/platform/log");
jest.mock("../Book");
jest.mock("../client/device", () => ({ stepsOf: () => () => {} }));
jest.mock("../client/wordBooks");

const request = jest.mocked(getWordBookScript);
const scripts = {
  words: wordsScript("WEN01", [["1", "w1", "sun"]]),
  tests: testsScript("WEN01", ["w1"]),
};
/** The service takes the request and says nothing. */
const hang: typeof getWordBookScript = (_code, _table, { signal } = {}) =>
  new Promise((_, reject) => signal?.addEventListener("abort", reject));

afterEach(() => jest.restoreAllMocks());

test("a press joins a download that is under way, and one that hangs is begun anew", async () => {
  await openUserDatabase();
  const book = { code: "WEN01", language_code: 1 } as ContentBook;
  jest.mocked(Book.book).mockResolvedValue(book);
  request.mockImplementation(hang);
  const press = () => downloadWordBook("WEN01", () => {});

  const [first, second] = [press(), press()];
  await waitFor(() => expect(request).toHaveBeenCalledTimes(2));

  const later = Date.now() + 5000;
  jest.spyOn(Date, "now").mockReturnValue(later);
  request.mockImplementation(async (_code, table) => scripts[table]);
  expect(await Promise.all([first, second, press()])).toEqual([
    "connection",
    "connection",
    null,
  ]);
});
