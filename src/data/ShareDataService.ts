import { Dimensions } from "react-native";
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
  /** A book-audio album is being downloaded: the tab bar ignores presses. */
  isDownloading: false,

  /** Reads the member's messages anew where they are on view. */
  refreshContactCustomerServiceScreen: null as (() => void) | null,

  /** The top margin of screen headers: a band 528 high in a design 1125 wide, a fifth of it. */
  statusBarHeight: 528 * (Dimensions.get("window").width / 1125) * 0.2,
};

export default ShareDataService;
