import { documentsFolder, fileExists, listFolder, removeFile } from "@/platform/files";
import { log } from "@/platform/log";
import { takeExtension } from "@/platform/recorder";
import { recordingFolder } from "./recordings";

/** What a take is for. Saved recordings, in the same folder, have names of another kind. */
export type TakeName =
  "tempRecordFile" | "sentencePracticeRecord" | `conversationPracticeRecord_${number}`;

const isTake = ({ name }: { name: string }) =>
  /^(tempRecordFile|sentencePracticeRecord|conversationPracticeRecord_)/.test(name);

/** Where a take lies until it is saved or given up. Each opened screen has takes of its own. */
export const takePath = async (name: TakeName, screen: string): Promise<string> =>
  `${await recordingFolder()}/${name}_${screen}${takeExtension}`;

/** The app may have been closed during a take. Before any screen records, none is needed. */
export async function removeLeftTakes(): Promise<void> {
  try {
    if (!(await fileExists(documentsFolder))) return;
    const folders = await listFolder(documentsFolder);
    for (const { name, path } of folders) {
      if (!name.startsWith("recorder_voice_")) continue;
      const takes = (await listFolder(path)).filter(isTake);
      await Promise.all(takes.map((take) => removeFile(take.path)));
    }
  } catch (error) {
    log.warn("takes left behind", error);
  }
}
