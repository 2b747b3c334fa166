/*
 * Runs `CustomerService` against a test service and a real `member_qa` table, and checks both what
 * is stored and what is sent. Some tests write rows straight into the table to set up a thread's
 * state; others go through the sending methods and read the copy back. All share one service and
 * one database, so the tables are emptied before each test.
 */
import { current } from "@/data/current";
import { userdb } from "@/data/queries";
import { CustomerService } from "./CustomerService";
import { processorTime } from "../../../test/processorTime";
import { runService, signInAsSample } from "../../../test/service";

jest.mock("@/data/contentDatabase");
jest.mock("@/platform/log");
// The messages are those of the test alone.
jest.mock("@/data/supportTickets", () => ({ refreshSupportTickets: jest.fn() }));

const service = runService();
let memberUID: string;
// The read marks go as well as the messages: the tests use the same ids again, and an old mark on
// 10 or 20 would make a new reply count as read.
beforeEach(async () => {
  memberUID = await signInAsSample();
  await userdb().executeSql("DELETE FROM member_qa");
  await userdb().executeSql("DELETE FROM member_qa_is_read");
});

/**
 * A `mainID` of 0 or null makes the row the first message of a thread; another number names the
 * thread it belongs to.
 */
type Row = [id: number, mainID: number | null, isReport: 0 | 1, isDone: 0 | 1];

async function fill(rows: Row[]) {
  for (const row of rows) {
    await userdb().executeSql(
      `INSERT INTO member_qa (id, mainID, isReport, isDone, questions, report)
       VALUES (?, ?, ?, ?, 'Why?', '<p>So.</p>')`,
      row,
    );
  }
}

/**
 * Shortens each thread to its id, state and unread count, such as "20 open 1", in the order of the
 * list.
 */
const list = async () =>
  (await CustomerService.GetIssueList()).map(({ id, state, unreadNum }) =>
    [id, state, unreadNum].join(" "),
  );

// Thread 10 waits because its newest message, 12, has no reply, although 10 itself has one. Row 20
// shows that null works like 0, and row 30 that a closed thread has nothing unread.
test("threads wait, are answered, are read once, and are closed", async () => {
  await fill([
    [10, 0, 1, 0],
    [12, 10, 0, 0],
    [20, null, 1, 0],
    [30, 0, 1, 1],
  ]);
  expect(await list()).toEqual(["30 close 0", "20 open 1", "10 wait 0"]);

  // Reading 20 twice must leave a single mark. Reading 10 must leave none, since its newest
  // message still waits.
  for (const id of [20, 20, 10]) await CustomerService.IssueRead(id);
  expect(await list()).toEqual(["30 close 0", "20 open 0", "10 wait 0"]);
  const marks = await userdb().executeSql("SELECT member_qa_id FROM member_qa_is_read");
  expect(marks.rows.raw()).toEqual([{ member_qa_id: 20 }]);

  // Now that 12 is answered, thread 10 turns unread. A mark set by the earlier reading would have
  // hidden this reply.
  await userdb().executeSql("UPDATE member_qa SET isReport = 1 WHERE id = 12");
  expect(await list()).toEqual(["30 close 0", "20 open 0", "10 open 1"]);
  expect(await CustomerService.IssueRead(99)).toBeNull();
});

test("20,000 threads are listed at once", async () => {
  await userdb().executeSql(
    `WITH RECURSIVE numbers (n) AS (SELECT 1 UNION ALL SELECT n + 1 FROM numbers WHERE n < 20000)
     INSERT INTO member_qa (id, mainID) SELECT n, 0 FROM numbers`,
  );
  const time = await processorTime(list);
  expect(time).toBeLessThan(5000);
});

// Message 10 gives two items, question and reply. 11 waits, so it ends the thread, and the
// answered 12 is left out.
test("a thread ends with the first message that waits", async () => {
  await fill([
    [10, 0, 1, 0],
    [11, 10, 0, 0],
    [12, 10, 1, 0],
  ]);
  const items = (await CustomerService.GetIssueDetail(10))?.items;
  expect(items?.map(({ id, content }) => `${id} ${content}`)).toEqual([
    "10 Why?",
    "10 <p>So.</p>",
    "11 Why?",
  ]);
  expect(await CustomerService.GetIssueDetail(99)).toBeNull();
});

test("a question with a photo, one more, and the end of it", async () => {
  const photo = {
    uri: "data:image/png;base64,iVBORw0KGgo=",
    type: "image/png",
    name: "a.png",
  };
  const photos = (await CustomerService.UploadImage(memberUID, 0, [photo])).results ?? [];
  const first = await CustomerService.NewIssue("其他", "聲音", photos);
  expect(first).toMatchObject({ title: "其他", state: "wait", unreadNum: 0 });

  const id = first?.id ?? 0;
  const reply = await CustomerService.IssueReply(id, "其他", "還是沒有", []);
  expect(reply?.detail?.items).toMatchObject([{ attach: photos, beUser: true }]);
  // "done" is the state only in the answer to closing; the list reads the same thread as "close".
  expect(await CustomerService.IssueDone(id)).toMatchObject({ id, state: "done" });
  expect(await list()).toEqual([`${id} close 0`]);

  const sent = (await service.requests()).filter(({ path }) =>
    path.endsWith("sendSupportTicket"),
  );
  const names = sent.map(({ body }) => (body as string[][]).map(([name]) => name));
  const common = ["memberUID", "title", "appVersion", "mobileType", "mobileVersion"];
  // Empty parts are not sent at all: the first message has no `mainID`, since that is 0, and the
  // reply has no `imagesURL`.
  expect(names).toEqual([
    [...common, "questions", "imagesURL"],
    [...common, "questions", "mainID"],
  ]);
});

test("what the service takes is sent, also when the phone can't keep it", async () => {
  await service.next({ path: "/member/qa/sendSupportTicket", status: 499 });
  expect(await CustomerService.NewIssue("其他", "聲音", null)).toBeNull();
  expect(await list()).toEqual([]);

  await service.next({ path: "/member/qa/sendSupportTicket", status: 200 });
  expect(await CustomerService.NewIssue("其他", "聲音", null)).not.toBeNull();
  expect(await list()).toEqual([]);

  // With the table renamed, storing the copy fails, yet the message counts as sent. The old name
  // must come back, because the setup of the next test empties this table.
  await userdb().executeSql("ALTER TABLE member_qa RENAME TO gone");
  expect(await CustomerService.NewIssue("其他", "聲音", null)).not.toBeNull();
  await userdb().executeSql("ALTER TABLE gone RENAME TO member_qa");
});

test("a guest's question is not sent", async () => {
  current.userID = "temp_user";
  // The writer is a default parameter of an async method, so its error arrives as a rejected
  // promise and not as a direct throw.
  await expect(CustomerService.NewIssue("其他", "聲音", null)).rejects.toThrow();
});
