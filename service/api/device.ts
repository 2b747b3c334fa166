/*
 * Stores the push token of a phone and the steps it reports. Both routes look the member up inside
 * the SQL statement and answer ok either way, so the caller does not learn whether the uid was
 * known.
 */
import { optionalText, text } from "../http/fields";
import { post } from "../http/routes";
import { ok, type Family } from "./family";

/** Push tokens, and the log of steps that phones report. */
export const device: Family = {
  tables: `
    CREATE TABLE devices (
      token TEXT PRIMARY KEY,
      member_uid TEXT NOT NULL REFERENCES members ON DELETE CASCADE
    );
    CREATE TABLE logs (
      id INTEGER PRIMARY KEY,
      member_uid TEXT REFERENCES members ON DELETE CASCADE,
      step TEXT NOT NULL,
      note TEXT NOT NULL,
      at INTEGER NOT NULL
    );
  `,

  routes: (store, now) => [
    post(
      "/device/register",
      { memberUID: text, deviceToken: text },
      ({ body: { memberUID, deviceToken } }) => {
        // Selecting from members inserts nothing for an unknown uid. A token already stored moves
        // to the new member, so one token belongs to one member at a time.
        store.run(
          `INSERT INTO devices (token, member_uid)
           SELECT ?, uid FROM members WHERE uid = ?
           ON CONFLICT (token) DO UPDATE SET member_uid = excluded.member_uid`,
          [deviceToken, memberUID],
        );
        return ok();
      },
    ),

    {
      under: "/api",
      ...post(
        "/api_log",
        { member_uid: optionalText, endpoint: text, request_body: text },
        ({ body: { member_uid, endpoint, request_body } }) => {
          // An unknown or absent uid becomes NULL through the inner select, which keeps the log
          // entry without breaking the reference to members.
          store.run(
            `INSERT INTO logs (member_uid, step, note, at)
             VALUES ((SELECT uid FROM members WHERE uid = ?), ?, ?, ?)`,
            [member_uid, endpoint, request_body, now()],
          );
          return ok();
        },
      ),
    },
  ],
};
