import { createHash, randomBytes } from "node:crypto";
import type { Store } from "../../store";
import type { Clock } from "../family";

export const accountTables = `
  CREATE TABLE members (
    uid TEXT PRIMARY KEY,
    mobile TEXT UNIQUE COLLATE NOCASE,  -- the account: a mobile number or an e-mail address
    password TEXT,                      -- NULL: signs in through the provider only
    social_mode TEXT NOT NULL,
    social_id TEXT,
    country TEXT NOT NULL,
    country_code TEXT NOT NULL,
    name TEXT NOT NULL,
    birthday TEXT NOT NULL,
    backup_email TEXT NOT NULL,
    education TEXT NOT NULL,
    occupation TEXT NOT NULL,
    area TEXT NOT NULL,
    gender TEXT NOT NULL,
    UNIQUE (social_mode, social_id)
  );
  CREATE TABLE member_tokens (
    hash TEXT PRIMARY KEY,
    member_uid TEXT NOT NULL REFERENCES members ON DELETE CASCADE
  );
  CREATE TABLE deleted_members (
    uid TEXT PRIMARY KEY,
    token_hash TEXT NOT NULL  -- of the sign-in that asked for it
  );
  CREATE TABLE provider_sign_ins (
    social_mode TEXT NOT NULL,
    social_id TEXT NOT NULL,
    at INTEGER NOT NULL,
    PRIMARY KEY (social_mode, social_id)
  );
`;

export type Profile = {
  country: string;
  country_code: string;
  name: string;
  birthday: string;
  backup_email: string;
  education: string;
  occupation: string;
  area: string;
  gender: string;
};

export type MemberRow = Profile & {
  uid: string;
  mobile: string | null;
  password: string | null;
  social_mode: string;
  social_id: string | null;
};

/** Guests have no account, under whatever id they ask. */
export const isMember = (store: Store, uid: string | null): boolean =>
  store.row("SELECT 1 FROM members WHERE uid = ?", [uid]) !== null;

const providerProofLasts = 30 * 60_000;

export class Accounts {
  constructor(
    private readonly store: Store,
    private readonly now: Clock,
  ) {}

  byUid(uid: string): MemberRow | null {
    return this.store.row("SELECT * FROM members WHERE uid = ?", [uid]);
  }

  byMobile(mobile: string): MemberRow | null {
    return this.store.row("SELECT * FROM members WHERE mobile = ?", [mobile]);
  }

  byProvider(mode: string, id: string): MemberRow | null {
    return this.store.row(
      "SELECT * FROM members WHERE social_mode = ? AND social_id = ?",
      [mode, id],
    );
  }

  add(member: Omit<MemberRow, "uid">, uid = randomBytes(16).toString("base64url")) {
    const row = { uid, ...member };
    const places = Object.keys(row).map(() => "?");
    this.store.run(
      `INSERT INTO members (${Object.keys(row).join(", ")}) VALUES (${places.join(", ")})`,
      Object.values(row),
    );
    return row;
  }

  change({ uid, ...member }: MemberRow) {
    const columns = Object.keys(member).map((column) => `${column} = ?`);
    this.store.run(`UPDATE members SET ${columns.join(", ")} WHERE uid = ?`, [
      ...Object.values(member),
      uid,
    ]);
  }

  /** Signs out whoever signed in with the old one. */
  changePassword(uid: string, hash: string) {
    this.store.transaction(() => {
      this.store.run("UPDATE members SET password = ? WHERE uid = ?", [hash, uid]);
      this.store.run("DELETE FROM member_tokens WHERE member_uid = ?", [uid]);
    });
  }

  /** The member's rows in the other tables go by themselves. */
  delete(uid: string, token: string) {
    this.store.transaction(() => {
      this.store.run("DELETE FROM members WHERE uid = ?", [uid]);
      this.store.run("INSERT INTO deleted_members (uid, token_hash) VALUES (?, ?)", [
        uid,
        hashToken(token),
      ]);
    });
  }

  /**
   * Whether this very sign-in has deleted the account. The first answer may have got lost: the
   * phone then asks again.
   */
  wasDeletedBy(uid: string, token: string): boolean {
    const deleted = this.store.row(
      "SELECT 1 FROM deleted_members WHERE uid = ? AND token_hash = ?",
      [uid, hashToken(token)],
    );
    return deleted !== null;
  }

  newToken(uid: string): string {
    const token = randomBytes(24).toString("base64url");
    this.store.run("INSERT INTO member_tokens (hash, member_uid) VALUES (?, ?)", [
      hashToken(token),
      uid,
    ]);
    return token;
  }

  ownsToken(uid: string, token: string): boolean {
    const owned = this.store.row(
      "SELECT 1 FROM member_tokens WHERE member_uid = ? AND hash = ?",
      [uid, hashToken(token)],
    );
    return owned !== null;
  }

  proveByProvider(mode: string, id: string) {
    this.store.run(
      "REPLACE INTO provider_sign_ins (social_mode, social_id, at) VALUES (?, ?, ?)",
      [mode, id, this.now()],
    );
  }

  /** Ids of providers are no secrets: they count only just after a sign-in there. */
  isProven(mode: string, id: string): boolean {
    const proof = this.store.row(
      "SELECT 1 FROM provider_sign_ins WHERE social_mode = ? AND social_id = ? AND at > ?",
      [mode, id, this.now() - providerProofLasts],
    );
    return proof !== null;
  }
}

const hashToken = (token: string) => createHash("sha256").update(token).digest("hex");
