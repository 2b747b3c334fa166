import { documentsFolder, fileExists, listFolder, removeFile } from "@/platform/files";
import { log } from "@/platform/log";
import { takeExtension } from "@/platform/recorder";
import { recordingFolder, recordingOf } from "./recordings";

/** What a take is for. Saved recordings, in the same folder, have names of another kind. */
export type TakeName =
  "tempRecordFile" | "sentencePracticeRecord" | `conversationPracticeRecord_${number}`;

/** Where a take lies until it is saved or given up. Each opened screen has takes of its own. */
export const takePath = async (name: TakeName, screen: string): Promise<string> =>
  `${await recordingFolder()}/${name}_${screen}${takeExtension}`;

/** Removes takes that were left when the app was closed. To be called before any screen records. */
export async function removeLeftTakes(): Promise<void> {
  try {
    if (!(await fileExists(documentsFolder))) return;
    const folders = await listFolder(documentsFolder);
    for (const { name, path } of folders) {
      if (!name.startsWith("recorder_voice_")) continue;
      const files = await listFolder(path);
      const names = new Set(files.map((file) => file.name));
      const left = files.filter((file) => isLeft(file.name, names));
      await Promise.all(left.map((file) => removeFile(file.path)));
    }
  } catch (error) {
    log.warn("takes left behind", error);
  }
}

/** A take, a part of a file, or a recording's successor that didn't get to take its place. */
function isLeft(name: string, names: Set<string>): boolean {
  if (/^(tempRecordFile|sentencePracticeRecord|conversationPracticeRecord_)/.test(name)) {
    return true;
  }
  // When the recording itself is missing, its successor is the only copy.
  const recording = recordingOf(name);
  return name.endsWith(".part") || (recording !== name && names.has(recording));
}
