import type { Store } from "../../store";
import type { Clock } from "../family";
import { matchesPassword } from "./passwords";

export const signInTables = `
  CREATE TABLE failed_sign_ins (
    account TEXT NOT NULL COLLATE NOCASE,
    at INTEGER NOT NULL
  );
  CREATE INDEX failed_sign_ins_by_account ON failed_sign_ins (account);
`;

const mostFailures = 10;
const span = 15 * 60_000;

/** Judges passwords, and stops those who guess. */
export class SignInGuard {
  constructor(
    private readonly store: Store,
    private readonly now: Clock,
  ) {}

  async judge(
    account: string,
    password: string,
    hash: string | null | undefined,
  ): Promise<"right" | "wrong" | "blocked"> {
    if (this.recentFailures(account) >= mostFailures) return "blocked";

    // Counted before the answer is known: guesses sent all at once must not slip through.
    this.store.run("INSERT INTO failed_sign_ins (account, at) VALUES (?, ?)", [
      account,
      this.now(),
    ]);
    if (!(await matchesPassword(password, hash))) return "wrong";
    this.forget(account);
    return "right";
  }

  forget(account: string) {
    this.store.run("DELETE FROM failed_sign_ins WHERE account = ?", [account]);
  }

  private recentFailures(account: string): number {
    this.store.run("DELETE FROM failed_sign_ins WHERE at <= ?", [this.now() - span]);
    return this.store.rows("SELECT 1 FROM failed_sign_ins WHERE account = ?", [account])
      .length;
  }
}
