import fs from "node:fs";
import path from "node:path";
import ShareDataService from "./ShareDataService";
import { sqliteTool } from "./sqliteTool";
import { getUID } from "./storageHelper";
import { openGuestContext, switchToGuest, switchToMember } from "./userContext";
import { databaseFolder } from "../../test/databases";

jest.mock("./contentDatabase");
jest.mock("@/platform/log");

const favourites = async () => {
  const { rs } = await sqliteTool.exec(
    ShareDataService.appdb,
    "SELECT book_code FROM userdb.books_favorite",
  );
  return rs?.rows.raw().map((row) => row.book_code) ?? [];
};
const like = (code: string) =>
  sqliteTool.exec(
    ShareDataService.userdb,
    "INSERT INTO books_favorite (book_code, is_like) VALUES (?, 1)",
    [code],
  );

test("each user sees only what is theirs", async () => {
  await openGuestContext();
  await like("WEN01");

  await switchToMember("42", "token");
  expect(await favourites()).toEqual([]);
  await like("WJA01");

  await switchToGuest();
  expect(await favourites()).toEqual(["WEN01"]);
  expect(await getUID()).toBe("");
});

test("changes of user that come at once run one after another", async () => {
  await Promise.all([openGuestContext(), switchToMember("42", "token"), switchToGuest()]);
  expect(ShareDataService.userID).toBe("temp_user");
  expect(await favourites()).toEqual(["WEN01"]);
});

test.each([
  ["an unreadable file", "43"],
  ["an id that leaves the folder", "../temp_user"],
])("%s leaves the user without data, and other files as they are", async (_, id) => {
  fs.writeFileSync(
    path.join(databaseFolder, "user_43.db"),
    "no database at all ".repeat(99),
  );
  await switchToMember(id, "token");
  expect(ShareDataService.userdb).toBeNull();
  expect(await favourites()).toEqual([]);
  await like("WKO01");

  await switchToGuest();
  expect(await favourites()).toEqual(["WEN01"]);
  await switchToMember("42", "token");
  expect(await favourites()).toEqual(["WJA01"]);
});

test("a damaged copy of the content database is made anew", async () => {
  await sqliteTool.closeDB("App.db");
  fs.writeFileSync(path.join(databaseFolder, "App.db"), "");
  await openGuestContext();
  const { err } = await sqliteTool.exec(ShareDataService.appdb, "SELECT code FROM books");
  expect(err).toBeNull();
});
