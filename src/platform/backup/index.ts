import { requireNativeModule } from "expo";
import { Platform } from "react-native";
import { log } from "../log";

/** Our own part of the iPhone app. Android's backup takes no files. */
const native =
  Platform.OS === "ios"
    ? requireNativeModule<{ leaveOut: (path: string) => Promise<void> }>("Backup")
    : null;

/**
 * Keeps what can be fetched again out of the learner's iCloud backup: a file, or a folder with all
 * that it ever holds. When a new file takes the place of one, it has to be left out anew.
 */
export async function leaveOutOfBackup(path: string): Promise<void> {
  try {
    await native?.leaveOut(path.replace("file://", ""));
  } catch (error) {
    log.warn("leaveOutOfBackup", error);
  }
}
