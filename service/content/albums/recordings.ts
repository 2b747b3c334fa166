import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { zipSync } from "fflate";
import { albums, nameOf, tracksOf } from "./albums";

/** What each album was last recorded from, and when, in milliseconds. */
export type Recordings = { [album: string]: { texts: string; time: number } };

export const recordedFolder = join(__dirname, "recorded");
export const recordingsFile = join(recordedFolder, "recordings.json");

const recordings = (): Recordings => JSON.parse(readFileSync(recordingsFile, "utf8"));

export function recordingTimes(serial: string) {
  const known = recordings();
  const timeOf = (letter: string) => known[`${serial}-${letter}`]?.time.toString();
  return {
    lastUpdateTimeVoice_A: timeOf("A"),
    lastUpdateTimeVoice_B: timeOf("B"),
    lastUpdateTimeVoice_C: timeOf("C"),
  };
}

/** One zip for each album, with the folder that phones keep it in. */
export function buildAlbums(folder: string) {
  mkdirSync(folder, { recursive: true });
  for (const album of albums) {
    const name = nameOf(album);
    const files = tracksOf(album).map(({ file }) => [
      `${name}/${file}`,
      readFileSync(join(recordedFolder, name, file)),
    ]);
    // Sounds are packed already.
    const zip = zipSync(Object.fromEntries(files), { level: 0 });
    writeFileSync(join(folder, `${name}.zip`), zip);
  }
}
