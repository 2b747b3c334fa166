import type { Database } from "@/platform/database";

/** Who uses the app, and the databases that are open for them. */
export const current = {
  /** "temp_user" for a guest; null before the first user context is open. */
  userID: null as string | null,
  userdb: null as Database | null,
  /** The content database, with the user's attached to it as `userdb`. */
  appdb: null as Database | null,
};
