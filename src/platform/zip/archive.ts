/** Reads zips from a Blob of any size: only the parts that are asked for. */

export type ZipEntry = {
  name: string;
  isFolder: boolean;
  size: number;
  method: number;
  packedSize: number;
  offset: number;
};

const endMark = 0x06054b50;
const endLength = 22;
const longestComment = 0xffff;
const entryMark = 0x02014b50;
const entryLength = 46;
const headerLength = 30;

export async function readEntries(zip: Blob): Promise<ZipEntry[]> {
  const { count, start, length } = await findDirectory(zip);
  const directory = await view(zip, start, start + length);
  const entries: ZipEntry[] = [];
  let at = 0;
  for (let index = 0; index < count; index += 1) {
    if (directory.getUint32(at, true) !== entryMark)
      throw new Error("The zip is damaged");
    const nameLength = directory.getUint16(at + 28, true);
    const name = new TextDecoder().decode(
      new Uint8Array(directory.buffer, at + entryLength, nameLength),
    );
    entries.push({
      name,
      isFolder: name.endsWith("/"),
      method: directory.getUint16(at + 10, true),
      packedSize: directory.getUint32(at + 20, true),
      size: directory.getUint32(at + 24, true),
      offset: directory.getUint32(at + 42, true),
    });
    const extraLength = directory.getUint16(at + 30, true);
    const commentLength = directory.getUint16(at + 32, true);
    at += entryLength + nameLength + extraLength + commentLength;
  }
  return entries;
}

/** The stream fails when the packed data is damaged. */
export async function openEntry(
  zip: Blob,
  entry: ZipEntry,
): Promise<ReadableStream<Uint8Array<ArrayBuffer>>> {
  const header = await view(zip, entry.offset, entry.offset + headerLength);
  const start =
    entry.offset + headerLength + header.getUint16(26, true) + header.getUint16(28, true);
  const packed = zip.slice(start, start + entry.packedSize).stream();
  if (entry.method === 0) return packed;
  if (entry.method === 8)
    return packed.pipeThrough(new DecompressionStream("deflate-raw"));
  throw new Error(`The zip uses method ${entry.method}`);
}

/** The table of contents stands at the end, before a comment of unknown length. */
async function findDirectory(zip: Blob) {
  const tailStart = Math.max(0, zip.size - endLength - longestComment);
  const tail = await view(zip, tailStart, zip.size);
  for (let at = tail.byteLength - endLength; at >= 0; at -= 1) {
    if (tail.getUint32(at, true) !== endMark) continue;
    return {
      count: tail.getUint16(at + 10, true),
      length: tail.getUint32(at + 12, true),
      start: tail.getUint32(at + 16, true),
    };
  }
  throw new Error("This is no zip");
}

const view = async (zip: Blob, start: number, end: number) =>
  new DataView(await zip.slice(start, end).arrayBuffer());
