import { existsSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { databaseFolder } from "../../../test/databases";
import { deleteStored, openStored } from ".";

test("with a database goes what a killed app was writing: the next of that name would take it in", async () => {
  const database = await openStored("renewed.db");
  await database.close();
  const journal = join(databaseFolder, "renewed.db-journal");
  writeFileSync(journal, "half a page");

  await deleteStored("renewed.db");
  expect(existsSync(journal)).toBe(false);
});
