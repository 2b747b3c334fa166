import { documentsFolder } from "@/platform/files";
import { getUID } from "./storageHelper";

/** Where the recordings of the learner's own voice lie. Each who uses the phone has a folder. */
export async function recordingFolder(): Promise<string> {
  const uid = (await getUID()) ?? null;
  // Ids come from the server: only plain ones become part of a name.
  if (!/^[\w-]*$/.test(String(uid))) throw new Error("unusable user id");
  return `${documentsFolder}/recorder_voice_${uid}`;
}
