import { text } from "../http/fields";
import { post } from "../http/routes";
import { ok, refuse, type Family } from "./family";

/** What members have asked the customer service, and its replies. */
export const support: Family = {
  tables: `
    CREATE TABLE tickets (
      id INTEGER PRIMARY KEY,
      member_uid TEXT NOT NULL REFERENCES members ON DELETE CASCADE,
      mainID INTEGER NOT NULL,
      title TEXT NOT NULL,
      questions TEXT NOT NULL,
      questionsTime INTEGER NOT NULL,
      report TEXT,
      reportTime INTEGER NOT NULL DEFAULT 0,
      isReport INTEGER NOT NULL DEFAULT 0,
      isDone INTEGER NOT NULL DEFAULT 0,
      imagesURL TEXT
    );
  `,

  routes: (store) => [
    post("/member/qa/querySupportMember", { memberUID: text }, ({ body }) => {
      const { memberUID } = body;
      if (!store.row("SELECT uid FROM members WHERE uid = ?", [memberUID]))
        return refuse(499);
      return ok(
        store.rows(
          `SELECT id, mainID, title, questions, questionsTime, report, reportTime,
                  isReport, isDone, imagesURL
           FROM tickets WHERE member_uid = ? ORDER BY id`,
          [memberUID],
        ),
      );
    }),
  ],
};
