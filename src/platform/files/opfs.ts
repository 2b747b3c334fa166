/* The browser's private file system, by path. Only browser sides import this. */

declare global {
  interface FileSystemFileHandle {
    /** All browsers have it, the compiler's own types don't. Replaces the target. */
    move(parent: FileSystemDirectoryHandle, name: string): Promise<void>;
  }
}

const names = (path: string) => path.replace("opfs:/", "").split("/").filter(Boolean);

async function folderOf(steps: string[], create: boolean) {
  let folder = await navigator.storage.getDirectory();
  for (const step of steps) folder = await folder.getDirectoryHandle(step, { create });
  return folder;
}

/** Answers null when nothing has this path. */
export async function find(
  path: string,
): Promise<FileSystemFileHandle | FileSystemDirectoryHandle | null> {
  const steps = names(path);
  const name = steps.pop();
  try {
    const parent = await folderOf(steps, false);
    if (!name) return parent;
    return await parent.getFileHandle(name).catch(() => parent.getDirectoryHandle(name));
  } catch (error) {
    if (isMissing(error)) return null;
    throw error;
  }
}

export async function openFile(path: string): Promise<File> {
  const found = await find(path);
  if (found?.kind !== "file") throw new Error("There is no such file");
  return found.getFile();
}

/** The file changes when the stream closes; an aborted stream leaves it as it was. */
export async function writeStream(path: string): Promise<FileSystemWritableFileStream> {
  const { parent, name } = await placeOf(path);
  const file = await parent.getFileHandle(name, { create: true });
  return file.createWritable();
}

/** The folder that a path lies in, made when missing, and the last name of the path. */
export async function placeOf(path: string) {
  const steps = names(path);
  const name = steps.pop() ?? "";
  return { parent: await folderOf(steps, true), name };
}

export const makeFolders = (path: string) => folderOf(names(path), true);

const isMissing = (error: unknown) =>
  error instanceof DOMException &&
  (error.name === "NotFoundError" || error.name === "TypeMismatchError");
