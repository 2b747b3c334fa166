import { randomInt } from "node:crypto";
import type { Store } from "../../store";
import type { Clock } from "../family";

export const codeTables = `
  CREATE TABLE codes (
    mobile TEXT PRIMARY KEY,
    purpose TEXT NOT NULL,
    code TEXT NOT NULL,
    sent_at INTEGER NOT NULL,
    wrong_tries INTEGER NOT NULL DEFAULT 0
  );
  CREATE TABLE permits (
    mobile TEXT NOT NULL,
    purpose TEXT NOT NULL,
    code TEXT NOT NULL,  -- the one that was checked: a newer one may be on its way
    given_at INTEGER NOT NULL,
    wrong_tries INTEGER NOT NULL DEFAULT 0,
    PRIMARY KEY (mobile, purpose)
  );
  CREATE TABLE wrong_codes (
    mobile TEXT NOT NULL,
    at INTEGER NOT NULL
  );
  CREATE INDEX wrong_codes_by_mobile ON wrong_codes (mobile);
`;

/** What a code is sent for; the values are those of the app's `mode`. */
export type Purpose = "0" | "1";
export const toRegister: Purpose = "0";
export const toResetPassword: Purpose = "1";

export const codeExpired = "驗證碼已過期，請重新取得。";
export const tooManyCodes = "驗證碼錯誤次數過多，請於 24 小時後再試。";

const minute = 60_000;
const day = 24 * 60 * minute;
const mostWrongTries = 5;
const mostWrongTriesInADay = 10;

type Code = { code: string; purpose: Purpose; sent_at: number; wrong_tries: number };

/** Codes that prove a mobile number, and the one deed that each proof permits. */
export class Codes {
  constructor(
    private readonly store: Store,
    private readonly now: Clock,
  ) {}

  send(mobile: string, purpose: Purpose) {
    const last = this.last(mobile);
    const isRepeated =
      last?.purpose === purpose && this.now() - last.sent_at < 1 * minute;
    if (isRepeated) return;
    const code = String(randomInt(10_000)).padStart(4, "0");
    this.store.run(
      "REPLACE INTO codes (mobile, purpose, code, sent_at) VALUES (?, ?, ?, ?)",
      [mobile, purpose, code, this.now()],
    );
  }

  last(mobile: string): Code | null {
    return this.store.row<Code>("SELECT * FROM codes WHERE mobile = ?", [mobile]);
  }

  check(mobile: string, typed: string): "right" | "wrong" | "expired" {
    const last = this.last(mobile);
    const isAlive =
      last &&
      this.now() - last.sent_at < 10 * minute &&
      last.wrong_tries < mostWrongTries;
    if (!isAlive) return "expired";

    if (typed !== last.code) {
      this.countWrongTry("codes", mobile);
      return "wrong";
    }
    this.store.run(
      "REPLACE INTO permits (mobile, purpose, code, given_at) VALUES (?, ?, ?, ?)",
      [mobile, last.purpose, last.code, this.now()],
    );
    return "right";
  }

  /**
   * Each code may be guessed at a few times. Without a limit for the day, anybody could ask for new
   * codes and guess on.
   */
  isBlocked(mobile: string): boolean {
    this.store.run("DELETE FROM wrong_codes WHERE at <= ?", [this.now() - day]);
    const tries = this.store.rows("SELECT 1 FROM wrong_codes WHERE mobile = ?", [mobile]);
    return tries.length >= mostWrongTriesInADay;
  }

  /**
   * Whether the registration or the new password is permitted, this once. It takes the code that
   * was checked: somebody else who knows the number could otherwise use the permit first.
   */
  usePermit(mobile: string, purpose: Purpose, checkCode: string): boolean {
    const permit = this.store.row<{ code: string }>(
      `SELECT code FROM permits
       WHERE mobile = ? AND purpose = ? AND given_at > ? AND wrong_tries < ?`,
      [mobile, purpose, this.now() - 30 * minute, mostWrongTries],
    );
    // Not counted as a wrong try. There is nothing to guess at, and the owner may be asking again
    // after an answer got lost.
    if (!permit) return false;
    if (checkCode !== permit.code) {
      this.countWrongTry("permits", mobile);
      return false;
    }
    // The code is deleted with the permit, or a second check of it would give a new permit.
    this.store.run("DELETE FROM permits WHERE mobile = ?", [mobile]);
    this.store.run("DELETE FROM codes WHERE mobile = ?", [mobile]);
    return true;
  }

  private countWrongTry(guessedAt: "codes" | "permits", mobile: string) {
    this.store.run(
      `UPDATE ${guessedAt} SET wrong_tries = wrong_tries + 1 WHERE mobile = ?`,
      [mobile],
    );
    this.store.run("INSERT INTO wrong_codes (mobile, at) VALUES (?, ?)", [
      mobile,
      this.now(),
    ]);
  }
}
