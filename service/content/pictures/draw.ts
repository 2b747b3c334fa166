import { mkdirSync, rmSync } from "node:fs";
import { dirname, join } from "node:path";
import sharp from "sharp";
import { bookPictures } from "./books";
import { eventPictures } from "./events";
import { posters } from "./exams/posters";
import { scenes as examScenes } from "./exams/scenes";
import { promotionPictures } from "./promotions";
import { pronunciationPictures } from "./pronunciation";
import { scenes } from "./scenes";
import { supportPictures } from "./support";

/**
 * Draws the pictures of the catalogue and of the exams. They are kept in the repository, because drawing them
 * takes fonts for all study languages: run `npx tsx service/content/pictures/draw.ts` after a
 * change.
 */
async function main() {
  const ofExams = Object.entries({ ...examScenes, ...posters }).map(
    ([name, svg]) => [`exams/${name}`, svg] as const,
  );
  const pictures = {
    ...bookPictures,
    ...promotionPictures,
    ...scenes,
    ...supportPictures,
    ...pronunciationPictures,
    ...eventPictures,
    ...Object.fromEntries(ofExams),
  };
  const folder = join(__dirname, "drawn");
  rmSync(folder, { recursive: true, force: true });
  for (const [name, svg] of Object.entries(pictures)) {
    const file = join(folder, `${name}.jpg`);
    mkdirSync(dirname(file), { recursive: true });
    await sharp(Buffer.from(svg)).jpeg({ quality: 84, mozjpeg: true }).toFile(file);
  }
  console.log(`${Object.keys(pictures).length} pictures drawn`);
}

main();
