import { existsSync, mkdirSync, mkdtempSync, readdirSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { run } from "./run";
import { fileNameOf, languageOf, type Speaker, type Spoken } from "./spoken";

const voices: Record<ReturnType<typeof languageOf>, Record<Speaker, string[]>> = {
  en: {
    man: ["flite", "-voice", "rms"],
    woman: ["flite", "-voice", "slt"],
    narrator: ["flite", "-voice", "awb"],
    letters: ["espeak-ng", "-v", "en-us", "-s", "120"],
  },
  ja: {
    man: ["espeak-ng", "-v", "ja+m3", "-s", "130", "-p", "35"],
    woman: ["espeak-ng", "-v", "ja+f2", "-s", "130", "-p", "60"],
    narrator: ["espeak-ng", "-v", "ja+f4", "-s", "125"],
    letters: ["espeak-ng", "-v", "ja", "-s", "120"],
  },
  ko: {
    man: ["espeak-ng", "-v", "ko+m3", "-s", "130", "-p", "35"],
    woman: ["espeak-ng", "-v", "ko+f2", "-s", "130", "-p", "60"],
    narrator: ["espeak-ng", "-v", "ko+f4", "-s", "125"],
    letters: ["espeak-ng", "-v", "ko", "-s", "120"],
  },
};

function say(who: Speaker, text: string, file: string) {
  const [program, ...voice] = voices[languageOf(text)][who];
  const plain = text.replace(/[{}〔〕]/g, "");
  if (program === "flite") run(program, ...voice, "-t", plain, "-o", file);
  else run(program, ...voice, "-w", file, asPronounced(plain));
}

/**
 * The text with readings in place of characters, and with the particles は and へ as they sound: わ
 * and え. A は that begins a phrase is no particle, but belongs to a word such as はい.
 */
const asPronounced = (text: string) =>
  text
    .replace(/(?<![、。「\s]|^)は/g, (letter, at: number) =>
      isReading(text, at) ? letter : "わ",
    )
    .replace(/へ/g, (letter, at: number) => (isReading(text, at) ? letter : "え"))
    .replace(/《[^《》-]+-([^《》]+)》/g, "$1");

const isReading = (text: string, at: number) =>
  text.lastIndexOf("《", at) > text.lastIndexOf("》", at);

/** Joins the spoken parts, with half a second between them, and makes them equally loud. */
function record(spoken: Spoken, folder: string, target: string) {
  const parts = spoken.map(([who, text], index) => {
    const file = join(folder, `${index}.wav`);
    say(who, text, file);
    return file;
  });
  const pauses = parts.map((_, index) => `[${index}]apad=pad_dur=0.5[p${index}]`);
  const all = parts.map((_, index) => `[p${index}]`).join("");
  run(
    "ffmpeg",
    ...["-y", ...parts.flatMap((file) => ["-i", file])],
    ...[
      "-filter_complex",
      `${pauses.join(";")};${all}concat=n=${parts.length}:v=0:a=1,loudnorm`,
    ],
    ...["-ac", "1", "-ar", "22050", "-b:a", "32k", target],
  );
}

/**
 * Records what the folder lacks, and removes what is no longer said. Recordings are kept in the
 * repository, because this takes `flite`, `espeak-ng` and `ffmpeg`.
 */
export function recordAll(texts: Spoken[], target: string) {
  mkdirSync(target, { recursive: true });
  const folder = mkdtempSync(join(tmpdir(), "speech-"));

  const wanted = new Set<string>();
  for (const spoken of texts) {
    const file = `${fileNameOf(spoken)}.mp3`;
    wanted.add(file);
    if (!existsSync(join(target, file))) record(spoken, folder, join(target, file));
  }
  for (const file of readdirSync(target)) {
    if (!wanted.has(file)) rmSync(join(target, file));
  }
  rmSync(folder, { recursive: true });
  console.log(`${wanted.size} recordings`);
}
