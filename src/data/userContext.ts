import type { Database } from "@/platform/database";
import { isDamage } from "@/platform/database/damage";
import { log } from "@/platform/log";
import { createQueue } from "@/platform/queue";
import { catalogueCheck, contentName, forgetDownload } from "./contentDatabase";
import { guestID, memberID } from "./member";
import { keepMemberProfile } from "./memberProfile";
import type { ToldProfile } from "./memberProfile";
import { current } from "./current";
import { sqliteTool } from "./sqliteTool";
import { getUID, setDBStatus, setToken, setUID } from "./storageHelper";
import { refreshSupportTickets } from "./supportTickets";
import { openUserFile } from "./userFile";

/** Under this name the content database's connection reaches the user's tables. */
const userAlias = "userdb";

/**
 * Changes of the user context run one after another, so that a sign-in never meets a start or a
 * logout half done, and no user reads or writes another's file.
 */
const change = createQueue();

export const openGuestContext = () => change(() => openContext(guestID));

export const openMemberContext = (online: boolean) =>
  change(async () => {
    await openContext((await getUID()) ?? null);
    if (!online) setDBStatus("mounted");
  });

/**
 * After a sign-in or a registration. Fails when the member's file can't be opened or written: the app
 * then goes on with the user it had.
 */
export const switchToMember = (uid: string, token: string, profile: ToldProfile = {}) =>
  change(async () => {
    const { userID } = current;
    try {
      await keepMemberProfile(profile, await openUserDatabase(uid));
    } catch (error) {
      await openContext(userID);
      throw error;
    }
    setUID(uid);
    setToken(token);
    await onAppDBReady();
    setDBStatus("mounted");
  });

/** After a logout. The guest's own progress is there again. */
export const switchToGuest = () =>
  change(async () => {
    setUID("");
    setToken("");
    await onUserReady(guestID);
    await onAppDBReady();
  });

async function openContext(userID: string | null) {
  await onUserReady(userID);
  await onAppDBReady();
}

/** When the user's database can't be opened, none is open, and queries fail with "db is null". */
async function onUserReady(userID: string | null) {
  try {
    await openUserDatabase(userID);
  } catch (error) {
    log.error("cannot open the user database", error);
  }
}

/** Opens or makes the database of a user, who is the current one from now on. */
async function openUserDatabase(userID: string | null): Promise<Database> {
  const previous = current.userdb;
  Object.assign(current, { userID, userdb: null, appdb: null });
  // The content database goes first: it holds the previous user's file as well.
  await sqliteTool.closeDB(contentName);
  if (previous) await sqliteTool.closeDB(previous.name);

  const db = await openUserFile(userID ?? "");
  current.userdb = db;
  const member = memberID();
  if (member) void refreshSupportTickets(db, member);
  return db;
}

/** The content database, with the user's tables reachable through it. */
async function onAppDBReady() {
  const { userdb } = current;
  try {
    const db = await openContent();
    current.appdb = db;
    if (userdb) await db.attach(userdb, userAlias);
  } catch (error) {
    log.error("cannot open the content database", error);
  }
}

/**
 * Opens the copy of the content that is on the phone. A new copy is made only when there is none
 * yet, or when the old one is damaged or lacks what an update of the app needs: it takes room that
 * a full phone may not have. If the last download is no good either, the copy is made of the
 * shipped database.
 */
async function openContent(): Promise<Database> {
  const stored = (await openChecked(false)) ?? (await openChecked(true));
  if (stored) return stored;
  await forgetDownload();
  return sqliteTool.openDB(contentName);
}

/** Opens the content database. One without a catalogue is removed, and the answer is null. */
async function openChecked(fromSource: boolean): Promise<Database | null> {
  const db = await sqliteTool.openDB(contentName, fromSource);
  const { err } = await sqliteTool.exec(db, catalogueCheck);
  if (!err) return db;
  // On a first start there was no file: opening has only just made it, without tables.
  if (fromSource || isDamage(err)) log.warn("unusable content database", err);
  await sqliteTool.deleteDB(contentName);
  return null;
}
