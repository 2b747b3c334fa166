import { join } from "node:path";
import { film } from "../recording/film";
import { recordAll } from "../recording/recordAll";
import { filmName, guides, spokenOf } from "./guides";

/** Run `npx tsx service/content/pronunciation/record.ts` after a change of the guides. */
async function main() {
  const folder = join(__dirname, "recorded");
  const letters = guides.flatMap(({ sheets }) =>
    sheets.flatMap(({ sets }) => sets.flatMap((set) => set.letters)),
  );
  recordAll(letters.map(spokenOf), folder);

  for (const guide of guides) {
    for (const [place, sheet] of guide.sheets.entries()) {
      if (sheet.film)
        await film(sheet.film, join(folder, `${filmName(guide, place)}.mp4`));
    }
  }
}

void main();
