import { find, makeFolders, openFile, placeOf, writeStream } from "./opfs";
import type { FolderEntry } from "./types";

export const documentsFolder = "opfs:/documents";
export const cacheFolder = "opfs:/cache";
export const externalFolder = documentsFolder;

/** Browsers keep to themselves how much room there is. */
export const wasFull = (error: unknown, _needed: number): boolean =>
  error instanceof DOMException && error.name === "QuotaExceededError";

export const fileExists = async (path: string): Promise<boolean> =>
  (await find(path)) !== null;

export async function makeFolder(path: string): Promise<void> {
  await makeFolders(path);
}

export async function listFolder(path: string): Promise<FolderEntry[]> {
  const folder = await find(path);
  if (folder?.kind !== "directory") throw new Error("There is no such folder");
  const entries: FolderEntry[] = [];
  for await (const [name, entry] of folder.entries()) {
    entries.push({
      name,
      path: `${path}/${name}`,
      size: entry.kind === "file" ? (await entry.getFile()).size : 0,
      isFolder: entry.kind === "directory",
    });
  }
  return entries;
}

export async function removeFile(path: string): Promise<void> {
  if (!(await find(path))) return;
  const { parent, name } = await placeOf(path);
  await parent.removeEntry(name, { recursive: true });
}

export async function moveFile(from: string, to: string): Promise<void> {
  const found = await find(from);
  if (!found) throw new Error("There is no such file");
  if (found.kind === "file") {
    const { parent, name } = await placeOf(to);
    return found.move(parent, name);
  }
  // The browser moves single files only.
  await removeFile(to);
  await makeFolder(to);
  const entries = await listFolder(from);
  await Promise.all(entries.map(({ path, name }) => moveFile(path, `${to}/${name}`)));
  await removeFile(from);
}

const addresses = new Map<string, { version: string; url: string }>();

/** The same address for as long as the file stays the same. */
export async function fileUrl(path: string): Promise<string> {
  const file = await openFile(path);
  const version = `${file.lastModified}-${file.size}`;
  const known = addresses.get(path);
  if (known?.version === version) return known.url;
  if (known) URL.revokeObjectURL(known.url);
  const url = URL.createObjectURL(file);
  addresses.set(path, { version, url });
  return url;
}

export const readBytes = async (path: string): Promise<Uint8Array> =>
  new Uint8Array(await (await openFile(path)).arrayBuffer());

export async function isSameContent(path: string, other: string): Promise<boolean> {
  const [one, two] = await Promise.all([readBytes(path), readBytes(other)]);
  return one.length === two.length && one.every((byte, index) => byte === two[index]);
}

export async function writeBytes(path: string, bytes: Uint8Array): Promise<void> {
  const stream = await writeStream(path);
  await stream.write(new Uint8Array(bytes));
  await stream.close();
}
