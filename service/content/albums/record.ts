import { execFileSync } from "node:child_process";
import { createHash } from "node:crypto";
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { albums, nameOf, tracksOf } from "./albums";
import { recordedFolder, recordingsFile, type Recordings } from "./recordings";

/**
 * Records the albums whose texts or voice have changed. They are kept in the repository, because it
 * takes `espeak-ng` and `lame`: run `npx tsx service/content/albums/record.ts` after a change.
 * Phones offer a new recording to learners who have the older one.
 */
const last: Recordings = existsSync(recordingsFile)
  ? JSON.parse(readFileSync(recordingsFile, "utf8"))
  : {};
const recordings: Recordings = {};

for (const album of albums) {
  const name = nameOf(album);
  const texts = createHash("sha256").update(JSON.stringify(album)).digest("hex");
  if (last[name]?.texts === texts) {
    recordings[name] = last[name];
    continue;
  }
  const folder = join(recordedFolder, name);
  rmSync(folder, { recursive: true, force: true });
  mkdirSync(folder, { recursive: true });
  for (const { file, text } of tracksOf(album)) {
    const speech = execFileSync(
      "espeak-ng",
      ["-v", album.voice, "-s", String(album.speed), "--stdin", "--stdout"],
      { input: text },
    );
    execFileSync("lame", ["--quiet", "-m", "m", "-b", "32", "-", join(folder, file)], {
      input: speech,
    });
  }
  recordings[name] = { texts, time: Date.now() };
}

writeFileSync(recordingsFile, `${JSON.stringify(recordings, null, 2)}\n`);
