import { getAnalytics, logEvent } from "@react-native-firebase/analytics";
import { log } from "../log";

export function logAnalyticsEvent(name: string, params: Record<string, string | number>) {
  try {
    logEvent(getAnalytics(), name, params);
  } catch (error) {
    log.warn("logAnalyticsEvent", error);
  }
}
