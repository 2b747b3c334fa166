import { Directory, File, Paths } from "expo-file-system";
import { fileAt, folderAt, plainPath } from "./native";
import type { FolderEntry } from "./types";

/**
 * A path is plain text: a folder from here, then names joined by "/". Names may hold
 * blanks, "#" or "%"; only `fileUrl` encodes them.
 */
export const documentsFolder = plainPath(Paths.document.uri);
export const cacheFolder = plainPath(Paths.cache.uri);
/** Where large downloads go. */
export const externalFolder = documentsFolder;

/** Whether a write failed for want of room. It needed so many bytes. */
export const wasFull = (_error: unknown, needed: number): boolean =>
  Paths.availableDiskSpace < needed;

export const fileExists = async (path: string): Promise<boolean> =>
  fileAt(path).exists || folderAt(path).exists;

/** Makes missing parents too. */
export async function makeFolder(path: string): Promise<void> {
  folderAt(path).create({ intermediates: true, idempotent: true });
}

/** Rejects when the folder is missing. */
export async function listFolder(path: string): Promise<FolderEntry[]> {
  return folderAt(path)
    .list()
    .map((entry) => ({
      name: entry.name,
      path: `${path}/${entry.name}`,
      size: entry instanceof File ? entry.size : 0,
      isFolder: entry instanceof Directory,
    }));
}

/** Removes a file, or a folder with all it holds. A missing one is fine. */
export async function removeFile(path: string): Promise<void> {
  for (const found of [fileAt(path), folderAt(path)]) {
    if (found.exists) return found.delete();
  }
}

/** Replaces what stands at the target. */
export async function moveFile(from: string, to: string): Promise<void> {
  await makeFolder(to.slice(0, to.lastIndexOf("/")));
  if (fileAt(from).exists) return fileAt(from).move(fileAt(to), { overwrite: true });
  // Moving onto an existing folder would put this one inside it.
  await removeFile(to);
  await folderAt(from).move(folderAt(to));
}

/** An address that players and pictures take. */
export const fileUrl = async (path: string): Promise<string> => fileAt(path).uri;

export const readBytes = (path: string): Promise<Uint8Array> => fileAt(path).bytes();

/** Whether two files hold the same. Large ones would take much of a phone's memory: none is loaded. */
export async function isSameContent(path: string, other: string): Promise<boolean> {
  const [one, two] = [path, other].map((file) => fileAt(file).info({ md5: true }).md5);
  return one === two;
}

export async function writeBytes(path: string, bytes: Uint8Array): Promise<void> {
  await makeFolder(path.slice(0, path.lastIndexOf("/")));
  const file = fileAt(path);
  file.write(bytes);
  // Android writes what there is room for, and says nothing about the rest.
  if (file.size !== bytes.length) throw new Error("The file is not whole");
}
