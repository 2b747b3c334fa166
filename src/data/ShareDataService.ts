import type { Database } from "@/platform/database";

/** What the whole app shares outside the state store, for the life of the process. */
const ShareDataService = {
  /** "temp_user" for a guest; null before the first user context is open. */
  userID: null as string | null,
  userdb: null as Database | null,
  /** The content database, with the user's attached to it as `userdb`. */
  appdb: null as Database | null,

  /** A downloaded content database lies in the documents folder. */
  databaseDownloaded: false,
};

export default ShareDataService;
