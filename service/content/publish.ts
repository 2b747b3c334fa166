import { mkdirSync, readdirSync, renameSync, rmSync } from "node:fs";
import { dirname, join } from "node:path";

/**
 * Puts finished files in place, each by one rename, so that a running service never sends half a file.
 * The `index` names all others, and so comes last. After that, files of earlier builds are removed.
 */
export function publish(finished: string, published: string, index: string) {
  const files = filesIn(finished).sort(
    (a, b) => Number(a === index) - Number(b === index),
  );
  for (const file of files) {
    const target = join(published, file);
    mkdirSync(dirname(target), { recursive: true });
    renameSync(join(finished, file), target);
  }

  const current = new Set(files);
  for (const file of filesIn(published)) {
    if (!current.has(file)) rmSync(join(published, file));
  }
  rmSync(finished, { recursive: true });
}

/** Names of all files below a folder, relative to it. */
export function filesIn(folder: string): string[] {
  mkdirSync(folder, { recursive: true });
  return readdirSync(folder, { recursive: true, withFileTypes: true })
    .filter((entry) => entry.isFile())
    .map((entry) => join(entry.parentPath, entry.name).slice(folder.length + 1));
}
