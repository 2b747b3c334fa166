import { deleteStored, openStored } from ".";
import type { Database } from ".";

let user: Database;
let content: Database;

beforeEach(async () => {
  user = await openStored("queue-user.db");
  await user.executeSql("CREATE TABLE marks (word TEXT)");
  content = await openStored("queue-content.db");
  await content.attach(user, "userdb");
});

afterEach(async () => {
  for (const database of [content, user]) {
    await database.close();
    await deleteStored(database.name);
  }
});

const words = async () =>
  (await user.executeSql("SELECT word FROM marks")).rows.raw().map((row) => row.word);

test("writes through one connection survive the other's open transaction", async () => {
  const twoWords = (n: number) =>
    user.transaction(async (handle) => {
      await handle.executeSql("INSERT INTO marks VALUES (?)", [`a${n}`]);
      await handle.executeSql("INSERT INTO marks VALUES (?)", [`b${n}`]);
    });
  const oneWord = (n: number) =>
    content.executeSql("INSERT INTO userdb.marks VALUES (?)", [`c${n}`]);

  const turns = [...Array(20).keys()];
  await Promise.all(turns.flatMap((n) => [twoWords(n), oneWord(n)]));

  expect(await words()).toHaveLength(60);
});

test("a transaction that fails leaves nothing, and the next one works", async () => {
  const broken = user.transaction(async (handle) => {
    await handle.executeSql("INSERT INTO marks VALUES ('lost')");
    await handle.executeSql("INSERT INTO nowhere VALUES (1)");
  });
  await expect(broken).rejects.toThrow();

  await user.transaction((handle) =>
    handle.executeSql("INSERT INTO marks VALUES ('kept')"),
  );
  expect(await words()).toEqual(["kept"]);
});
