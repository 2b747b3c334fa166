import { deleteStored, openStored } from ".";
import type { Database, SqlHandle } from ".";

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

const write = (handle: SqlHandle, word: string) =>
  handle.transaction((part) => part.executeSql("INSERT INTO marks VALUES (?)", [word]));

test("models share a transaction, and one that fails takes back only its own part", async () => {
  await user.transaction(async (handle) => {
    await Promise.all([write(handle, "first"), write(handle, "second")]);
    const failing = handle.transaction(async (part) => {
      await write(part, "lost");
      await part.executeSql("INSERT INTO nowhere VALUES (1)");
    });
    await failing.catch(() => {});
    await write(handle, "third");
  });
  expect(await words()).toEqual(["first", "second", "third"]);

  const undone = user.transaction(async (handle) => {
    await write(handle, "fourth");
    throw new Error("changed my mind");
  });
  await expect(undone).rejects.toThrow("changed my mind");
  expect(await words()).toHaveLength(3);
});

test("a transaction that waits for a statement behind it gives way, and names it", async () => {
  jest.useFakeTimers({ doNotFake: ["nextTick", "queueMicrotask", "setImmediate"] });
  const stuck = user.transaction(async (handle) => {
    await write(handle, "lost");
    await content.executeSql("INSERT INTO userdb.marks VALUES ('kept')");
    await write(handle, "too late");
  });
  const failure = expect(stuck).rejects.toThrow("INSERT INTO userdb.marks");
  await jest.advanceTimersByTimeAsync(10_000);
  jest.useRealTimers();

  await failure;
  expect(await words()).toEqual(["kept"]);
});

test("a database closes when all that was asked of it is done", async () => {
  const long = user.keepOpenFor(async () => {
    await user.executeSql("INSERT INTO marks VALUES ('begun')");
    await new Promise((passed) => setTimeout(passed, 20));
    await user.executeSql("INSERT INTO marks VALUES ('ended')");
  });
  await user.close();
  await long;

  await expect(write(user, "too late")).rejects.toThrow("closed");
  user = await openStored("queue-user.db");
  expect(await words()).toEqual(["begun", "ended"]);
});
