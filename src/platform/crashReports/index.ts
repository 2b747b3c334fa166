import {
  getCrashlytics,
  log as note,
  recordError as record,
  setUserId,
} from "@react-native-firebase/crashlytics";
import { log } from "../log";

export function recordError(error: unknown, stack?: string) {
  try {
    const reports = getCrashlytics();
    if (stack) note(reports, stack);
    record(reports, error instanceof Error ? error : new Error(String(error)));
  } catch (failure) {
    log.warn("recordError", failure);
  }
}

export async function setCrashUser(id: string) {
  try {
    await setUserId(getCrashlytics(), id);
  } catch (failure) {
    log.warn("setCrashUser", failure);
  }
}
