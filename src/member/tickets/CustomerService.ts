import {
  sendSupportClose,
  sendSupportTicket,
  sendSupportUpload,
} from "@/data/client/support";
import type { SupportTicket } from "@/data/client/support";
import { memberID } from "@/data/member";
import { rowsOf, userdb } from "@/data/queries";
import { thisPhone } from "@/data/SystemInfoService";
import type { Database, SqlHandle } from "@/platform/database";
import { deviceFacts } from "@/platform/device";
import { log } from "@/platform/log";
import type { FormFile } from "@/platform/upload/types";

/** A thread of messages, as lists show it. */
export type Issue = {
  /** Of its first message. */
  id: number;
  title: string;
  /** Milliseconds since 1970. */
  createDate: number;
  /** Not answered yet, answered, closed, and closed just now. */
  state: "wait" | "open" | "close" | "done";
  /** 1 while the last reply hasn't been read. */
  unreadNum: number;
};

export type IssueDetail = { id: number; title: string; items: IssueDetailItem[] };

type IssueDetailItem = {
  id: number;
  createDate: number;
  /** What the member wrote, or the reply in HTML. */
  content: string;
  /** Addresses of photos. */
  attach: string[];
  /** Written by the member. */
  beUser: boolean;
};

/** Who writes, and where the copies of their messages lie. */
export type Writer = { memberUID: string; db: Database };

/**
 * The member who is signed in. To be asked for before the photos are sent: after that, another
 * learner may use the phone.
 */
export function currentWriter(): Writer {
  const memberUID = memberID();
  if (!memberUID) throw new Error("guests write no messages");
  return { memberUID, db: userdb() };
}

type Message = { title: string; questions: string; imagesURL: string; mainID: number };

/**
 * The member's messages to the customer service. The phone holds a copy of them, which the service
 * renews at each start and sign-in: replies come that way.
 */
export class CustomerService {
  /** The answer's `results` are the photos' addresses. `mainID` is 0 for a new thread. */
  static UploadImage(memberUID: string, mainID: number, photos: FormFile[]) {
    return sendSupportUpload(memberUID, String(mainID), photos);
  }

  /** Null when the service doesn't take it. */
  static async NewIssue(
    title: string,
    questions: string,
    images: string[] | null,
    writer = currentWriter(),
  ): Promise<Issue | null> {
    return send({ title, questions, imagesURL: joined(images), mainID: 0 }, writer);
  }

  /** Null when the service doesn't take it. `detail` is the thread with the new message. */
  static async IssueReply(
    mainID: number,
    title: string,
    questions: string,
    images: string[] | null,
    writer = currentWriter(),
  ): Promise<{ issue: Issue; detail: IssueDetail | null } | null> {
    const message = { title, questions, imagesURL: joined(images), mainID };
    const issue = await send(message, writer);
    if (!issue) return null;
    const thread = CustomerService.GetIssueDetail(mainID, writer.db);
    const detail = await thread.catch((error) => {
      log.warn("the thread of a reply", error);
      return null;
    });
    return { issue, detail };
  }

  /** The newest first. */
  static async GetIssueList(db: SqlHandle = userdb()): Promise<Issue[]> {
    // Beside max(id) SQLite gives the other columns of that very row.
    const rows = await rowsOf<HeadRow>(
      db,
      `SELECT head.id, head.title, head.questionsTime, head.isDone, newest.isReport,
         newest.id IN (SELECT member_qa_id FROM member_qa_is_read) AS isRead
       FROM member_qa AS head
       JOIN (SELECT ifnull(nullif(mainID, 0), id) AS thread, max(id) AS id, isReport
             FROM member_qa GROUP BY thread) AS newest ON newest.thread = head.id
       WHERE ifnull(head.mainID, 0) = 0
       ORDER BY head.id DESC`,
    );
    return rows.map(({ id, title, questionsTime, isDone, isReport, isRead }) => {
      const state = isDone === 1 ? "close" : isReport === 1 ? "open" : "wait";
      const unreadNum = state === "open" && !isRead ? 1 : 0;
      return { id, title, createDate: questionsTime, state, unreadNum };
    });
  }

  /** Null when there is no such thread. */
  static async GetIssueDetail(
    id: number,
    db: SqlHandle = userdb(),
  ): Promise<IssueDetail | null> {
    const rows = await rowsOf<SupportTicket>(
      db,
      "SELECT * FROM member_qa WHERE id = ? OR mainID = ? ORDER BY id",
      [id, id],
    );
    if (rows.length === 0) return null;
    const firstWaiting = rows.findIndex((row) => row.isReport !== 1);
    const shown = firstWaiting < 0 ? rows : rows.slice(0, firstWaiting + 1);
    return { id: rows[0].id, title: rows[0].title, items: shown.flatMap(itemsOf) };
  }

  /** Remembers that the member has seen the last reply. Null when there is no such thread. */
  static async IssueRead(id: number, db: SqlHandle = userdb()): Promise<Issue | null> {
    // A message that still waits stays unmarked, or its reply would come unnoticed.
    await db.executeSql(
      `INSERT OR IGNORE INTO member_qa_is_read (member_qa_id)
       SELECT id FROM (SELECT id, isReport FROM member_qa WHERE id = ? OR mainID = ?
                       ORDER BY id DESC LIMIT 1)
       WHERE isReport = 1`,
      [id, id],
    );
    return headOf(id, "open", db);
  }

  /** Closes a thread. Null when the service refuses. */
  static async IssueDone(id: number, db: SqlHandle = userdb()): Promise<Issue | null> {
    const { status } = await sendSupportClose(id);
    if (status !== 200) return null;
    await db
      .executeSql("UPDATE member_qa SET isDone = 1 WHERE id = ?", [id])
      .catch((error) => log.warn("a closed thread", error));
    return headOf(id, "done", db);
  }
}

type HeadRow = Pick<
  SupportTicket,
  "id" | "title" | "questionsTime" | "isDone" | "isReport"
> & { isRead: 0 | 1 };

const joined = (images: string[] | null) => images?.join("|") ?? "";

async function send(message: Message, { memberUID, db }: Writer): Promise<Issue | null> {
  const { title, questions, imagesURL, mainID } = message;
  const { status, results } = await sendSupportTicket({
    memberUID,
    title,
    appVersion: deviceFacts().appVersion,
    ...thisPhone(),
    questions,
    ...(mainID && { mainID: String(mainID) }),
    ...(imagesURL && { imagesURL }),
  });
  if (status !== 200) return null;

  // The service has the message. If the phone can't keep its copy, that comes with the next start.
  const { id, questionsTime } = results ?? { id: 0, questionsTime: Date.now() };
  if (results) {
    await keep({ ...message, id, questionsTime }, db).catch((error) =>
      log.warn("a sent message", error),
    );
  }
  return { id, title, createDate: questionsTime, state: "wait", unreadNum: 0 };
}

const keep = (message: Message & { id: number; questionsTime: number }, db: SqlHandle) =>
  db.executeSql(
    `INSERT OR REPLACE INTO member_qa (id, title, questions, questionsTime, report,
       reportTime, isReport, mainID, isDone, imagesURL)
     VALUES (?, ?, ?, ?, '', 0, 0, ?, 0, ?)`,
    [
      message.id,
      message.title,
      message.questions,
      message.questionsTime,
      message.mainID,
      message.imagesURL,
    ],
  );

function itemsOf(row: SupportTicket): IssueDetailItem[] {
  const question = {
    id: row.id,
    createDate: row.questionsTime,
    content: row.questions,
    attach: row.imagesURL ? row.imagesURL.split("|") : [],
    beUser: true,
  };
  if (row.isReport !== 1) return [question];
  const reply = {
    id: row.id,
    createDate: row.reportTime,
    content: row.report ?? "",
    attach: [],
    beUser: false,
  };
  return [question, reply];
}

async function headOf(
  id: number,
  state: Issue["state"],
  db: SqlHandle,
): Promise<Issue | null> {
  const [head] = await rowsOf<SupportTicket>(db, "SELECT * FROM member_qa WHERE id = ?", [
    id,
  ]);
  if (!head) return null;
  const { title, questionsTime } = head;
  return { id, title, createDate: questionsTime, state, unreadNum: 0 };
}
