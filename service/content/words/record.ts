import { spawnSync } from "node:child_process";
import { existsSync, mkdirSync, readdirSync, rmSync, writeFileSync } from "node:fs";
import { dirname, join } from "node:path";
import { wordSounds } from "./sounds";
import type { SpokenText } from "./spokenTexts";

/**
 * Records what the word books lack, and removes what they no longer say. Recordings are kept in the
 * repository, because this takes `espeak-ng` and `lame`: run `npx tsx service/content/words/record.ts`
 * after a change.
 */
const folder = join(__dirname, "recorded");

function makeSound({ voice, text, file }: SpokenText) {
  // The wider range lets the tones of Thai, Chinese and Vietnamese stand out.
  const range = /^(th|vi|cmn)/.test(voice) ? "300%" : "100%";
  const speech = `<prosody range="${range}">${escaped(text)} `;
  const wave = run(
    "espeak-ng",
    ["-m", "-v", voice, "-s", "135", "--stdin", "--stdout"],
    speech,
  );
  const sound = run(
    "lame",
    ["--quiet", "-m", "m", "-b", "24", "--resample", "22.05", "-t", "-", "-"],
    wave,
  );
  mkdirSync(dirname(join(folder, file)), { recursive: true });
  writeFileSync(join(folder, file), sound);
}

const escaped = (text: string) => text.replace(/&/g, "&amp;").replace(/</g, "&lt;");

function run(program: string, options: string[], input: string | Buffer): Buffer {
  const { error, status, stdout, stderr } = spawnSync(program, options, { input });
  if (error) throw error;
  if (status !== 0 || stdout.length === 0) throw new Error(`${program}: ${stderr}`);
  return stdout;
}

const wanted = wordSounds();
const missing = wanted.filter(({ file }) => !existsSync(join(folder, file)));
missing.forEach(makeSound);

mkdirSync(folder, { recursive: true });
const files = new Set(wanted.map(({ file }) => file));
const unused = readdirSync(folder, { recursive: true, encoding: "utf8" }).filter(
  (file) => file.endsWith(".mp3") && !files.has(file),
);
unused.forEach((file) => rmSync(join(folder, file)));

console.log(
  `${missing.length} sounds made, ${unused.length} removed, ${wanted.length} in all`,
);
