import { makeFolder } from "../files";
import { writeComplete } from "../files/complete";
import { openFile, writeStream } from "../files/opfs";
import { openEntry, readEntries, type ZipEntry } from "./archive";
import { refuseOutsiders } from "./names";
import type { ExtractOptions } from "./types";

export async function extractFromZip(zipPath: string, entry: string, targetPath: string) {
  const zip = await openFile(zipPath);
  const found = (await readEntries(zip)).find(({ name }) => name === entry);
  if (!found || entry.includes("/")) throw new Error("The zip doesn't hold the file");
  await writeEntry(zip, found, targetPath);
}

export async function extractZip(
  zipPath: string,
  folder: string,
  { onProgress }: ExtractOptions = {},
) {
  const zip = await openFile(zipPath);
  const entries = await readEntries(zip);
  refuseOutsiders(entries.map(({ name }) => name));

  const total = entries.reduce((sum, { size }) => sum + size, 0);
  let written = 0;
  await makeFolder(folder);
  const extract = async (entry: ZipEntry) => {
    const path = `${folder}/${entry.name}`;
    if (entry.isFolder) await makeFolder(path);
    else await writeEntry(zip, entry, path);
    written += entry.size;
    if (written < total) onProgress?.(written / total);
  };
  // Many small files take less time side by side.
  for (let first = 0; first < entries.length; first += atATime) {
    await Promise.all(entries.slice(first, first + atATime).map(extract));
  }
  onProgress?.(1);
}

const atATime = 8;

const writeEntry = (zip: Blob, entry: ZipEntry, path: string) =>
  writeComplete(path, async (part) => {
    const content = await openEntry(zip, entry);
    await content.pipeTo(await writeStream(part));
  });
