import { mkdirSync, rmSync } from "node:fs";
import { join } from "node:path";
import { film } from "../recording/film";
import { lessons, uidOf } from "./lessons";

/**
 * Films the lessons. They are kept in the repository, because it takes `espeak-ng` and `ffmpeg`:
 * run `npx tsx service/content/lessons/record.ts` after a change.
 */
async function main() {
  const folder = join(__dirname, "recorded");
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder);
  for (const lesson of lessons) {
    await film(lesson.film, join(folder, `${uidOf(lesson)}.mp4`));
  }
}

void main();
