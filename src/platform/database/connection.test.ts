import { existsSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { databaseFolder } from "../../../test/databases";
import { deleteStored, openStored } from ".";

test("a database is deleted with its journal, which would spoil the next one of that name", async () => {
  const database = await openStored("renewed.db");
  await database.close();
  const journal = join(databaseFolder, "renewed.db-journal");
  writeFileSync(journal, "half a page");

  await deleteStored("renewed.db");
  expect(existsSync(journal)).toBe(false);
});
