import { moveFile, removeFile } from ".";

let count = 0;

/**
 * Lets `fill` write a file beside the wanted one and moves it there when it is complete.
 * After a failure nothing new is there, and an older file stands as before.
 */
export async function writeComplete(path: string, fill: (part: string) => Promise<void>) {
  count += 1;
  const part = `${path}.${count}.part`;
  try {
    await fill(part);
    await moveFile(part, path);
  } catch (error) {
    await removeFile(part).catch(() => {});
    throw error;
  }
}
