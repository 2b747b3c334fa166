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
    given_at INTEGER NOT NULL,
    PRIMARY KEY (mobile, purpose)
  );
`;

/** What a code is sent for; the values are those of the app's `mode`. */
export type Purpose = "0" | "1";
export const toRegister: Purpose = "0";
export const toResetPassword: Purpose = "1";

const minute = 60_000;
const mostWrongTries = 5;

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
      this.store.run("UPDATE codes SET wrong_tries = wrong_tries + 1 WHERE mobile = ?", [
        mobile,
      ]);
      return "wrong";
    }
    this.store.run("REPLACE INTO permits (mobile, purpose, given_at) VALUES (?, ?, ?)", [
      mobile,
      last.purpose,
      this.now(),
    ]);
    return "right";
  }

  isPermitted(mobile: string, purpose: Purpose): boolean {
    const permit = this.store.row(
      "SELECT 1 FROM permits WHERE mobile = ? AND purpose = ? AND given_at > ?",
      [mobile, purpose, this.now() - 30 * minute],
    );
    return permit !== null;
  }

  /** The code goes with the permit, or it would give a new one. */
  usePermit(mobile: string) {
    this.store.run("DELETE FROM permits WHERE mobile = ?", [mobile]);
    this.store.run("DELETE FROM codes WHERE mobile = ?", [mobile]);
  }
}
