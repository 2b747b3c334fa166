import { checkForUpdate as askStore, startUpdate } from "expo-in-app-updates";
import { Platform } from "react-native";
import { log } from "../log";
import type { AppUpdate } from "./types";

/** Rejects when the store doesn't answer. */
export async function checkForUpdate(): Promise<AppUpdate> {
  const answer = await askStore();
  if (!answer.updateAvailable) return { kind: "none" };
  if (Platform.OS === "ios") return { kind: "store" };
  // Announcing an update that can't start would leave the learner before a still screen.
  if (!answer.immediateAllowed) return { kind: "none" };
  return {
    kind: "immediate",
    start: () => {
      startUpdate(true).catch((error) => log.error("startUpdate", error));
    },
  };
}
