import { current } from "@/data/current";
import { sqliteTool } from "@/data/sqliteTool";
import { openGuestContext } from "@/data/userContext";
import { menuOfUser } from "./useMenuTree";

jest.mock("@/data/contentDatabase");

test("only who has a password here is offered to change it", async () => {
  await openGuestContext();
  const signIn = (mode: string) =>
    sqliteTool.exec(current.userdb, "UPDATE user SET socialMode = ?", [mode]);
  const profileEntries = async () => {
    const member = (await menuOfUser()).find(({ id }) => id === "3");
    return member?.childs?.[0].childs?.map(({ id }) => id);
  };
  expect(await profileEntries()).toEqual(["3-01-01", "3-01-02"]);

  await sqliteTool.exec(current.userdb, "INSERT INTO user (socialMode) VALUES ('')");
  await signIn("Google");
  expect(await profileEntries()).toEqual(["3-01-01"]);
  await signIn("");
  expect(await profileEntries()).toEqual(["3-01-01", "3-01-02"]);
});
