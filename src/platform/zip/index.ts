import { listContents, subscribe, unzip } from "react-native-zip-archive";
import { cacheFolder, moveFile, removeFile } from "../files";
import { refuseOutsiders } from "./names";
import type { ExtractOptions } from "./types";

/** The names as the zip gives them. Those of folders end with "/". */
async function listZip(zipPath: string): Promise<string[]> {
  return (await listContents(nativePath(zipPath))).map((entry) => entry.path);
}

let scratchCount = 0;

/** Takes one top-level file by its exact name; nothing else of the zip is written. */
export async function extractFromZip(zipPath: string, entry: string, targetPath: string) {
  if (entry.includes("/") || !(await listZip(zipPath)).includes(entry)) {
    throw new Error("The zip doesn't hold the file");
  }
  scratchCount += 1;
  const scratch = `${cacheFolder}/unzip-${scratchCount}`;
  try {
    await removeFile(scratch);
    await unzip(nativePath(zipPath), nativePath(scratch), { entries: [entry] });
    await moveFile(`${scratch}/${entry}`, targetPath);
  } finally {
    await removeFile(scratch);
  }
}

/** Unpacks all, over what is there. A name that leads outside is refused before anything is written. */
export async function extractZip(
  zipPath: string,
  folder: string,
  { onProgress }: ExtractOptions = {},
) {
  refuseOutsiders(await listZip(zipPath));
  const progress = subscribe((event) => onProgress?.(event.progress));
  try {
    await unzip(nativePath(zipPath), nativePath(folder));
  } finally {
    progress.remove();
  }
}

const nativePath = (path: string) => path.replace("file://", "");
