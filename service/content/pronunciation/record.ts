/*
 * Records the letters' texts, then films the sheets that have a film, one after another. Both land
 * in `recorded`.
 */
import { join } from "node:path";
import { film } from "../recording/film";
import { recordAll } from "../recording/recordAll";
import { filmName, guides, letterTexts } from "./guides";

/** Run `npx tsx service/content/pronunciation/record.ts` after a change of the guides. */
async function main() {
  const folder = join(__dirname, "recorded");
  recordAll(letterTexts(), folder);

  // Films come after `recordAll`, which creates the folder and removes every file but its own
  // MP3s, so also the videos of an earlier run.
  for (const guide of guides) {
    for (const [place, sheet] of guide.sheets.entries()) {
      if (sheet.film)
        await film(sheet.film, join(folder, `${filmName(guide, place)}.mp4`));
    }
  }
}

void main();
