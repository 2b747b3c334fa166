import { listFolder } from "@/platform/files";

/** The bytes of all that lies in a folder, however deep. */
export async function callFiles(folder: string): Promise<number> {
  const entries = await listFolder(folder);
  const sizes = entries.map(
    async ({ path, size, isFolder }) => size + (isFolder ? await callFiles(path) : 0),
  );
  return (await Promise.all(sizes)).reduce((total, size) => total + size, 0);
}

/** Bytes as megabytes (2) or gigabytes (3), to two decimals. */
const conversionNum = (total: number, power: 2 | 3): number =>
  Math.round((total * 100) / 1024 ** power) / 100;

export function sizeText(total: number): string {
  const megabytes = conversionNum(total, 2);
  return megabytes > 1024 ? `${conversionNum(total, 3)}GB` : `${megabytes}MB`;
}
