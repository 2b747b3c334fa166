import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { readRange } from "./http/files";
import { aService, type TestService } from "./testing";

const contentFolder = mkdtempSync(join(tmpdir(), "content-"));
let service: TestService;
beforeAll(async () => {
  mkdirSync(join(contentFolder, "storage"));
  writeFileSync(join(contentFolder, "storage/ten.zip"), "0123456789");
  writeFileSync(join(contentFolder, "secret.txt"), "secret");
  service = await aService({ contentFolder });
});
afterAll(async () => {
  await service.close();
  rmSync(contentFolder, { recursive: true });
});

test.each([
  [undefined, "all"],
  ["bytes=2-4", { first: 2, last: 4 }],
  ["bytes=7-", { first: 7, last: 9 }],
  ["bytes=7-99", { first: 7, last: 9 }],
  ["bytes=-3", { first: 7, last: 9 }],
  ["bytes=-99", { first: 0, last: 9 }],
  ["bytes=10-", "none"],
  ["bytes=4-2", "all"],
  ["bytes=0-1,5-6", "all"],
])("of ten bytes, %s is %j", (header, range) => {
  expect(readRange(header, 10)).toEqual(range);
});

test("files are served from their folder and from nowhere else", async () => {
  const file = await service.send("/storage/ten.zip");
  expect(file.headers.get("Cache-Control")).toBe("no-cache");
  expect(await file.text()).toBe("0123456789");
  for (const path of ["/storage/..%2fsecret.txt", "/storage/none.zip", "/storage/"]) {
    expect((await service.send(path)).status).toBe(404);
  }
});

test("the API answers those who carry the app's token", async () => {
  const diary = { member_uid: "temp_user" };
  const path = "/api/app/learning_record/index";
  expect((await service.send(path, diary, "somebody")).status).toBe(401);
  expect((await service.send(path, diary)).status).toBe(200);
  expect((await service.send(path, { member_uid: 7 })).status).toBe(400);
  expect((await service.send("/api/app/getVersion")).status).toBe(404);
});

test("a test can change the next answers, and the service then goes on as before", async () => {
  const next = (change: object) =>
    service.control("/next", { path: "/storage/ten.zip", ...change });
  const text = async () => (await service.send("/storage/ten.zip")).text();

  await next({ drop: "cut" });
  await next({ http: 500, times: 2 });
  await next({ body: Buffer.from("<html>").toString("base64") });
  await expect(text()).rejects.toThrow();
  expect((await service.send("/storage/ten.zip")).status).toBe(500);
  expect((await service.send("/storage/ten.zip")).status).toBe(500);
  expect(await text()).toBe("<html>");
  expect(await text()).toBe("0123456789");

  await service.control("/next", { path: "/learning_record/index", status: 499 });
  const diary = { member_uid: "temp_user" };
  expect((await service.ask("/learning_record/index", diary)).status).toBe(499);
  expect((await service.ask("/learning_record/index", diary)).status).toBe(200);
});
