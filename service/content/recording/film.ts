/*
 * Turns slides into an MP4 video. Each slide becomes a picture and a sound, `ffmpeg` joins the two
 * into a part of fixed length, and the parts are then strung together without encoding them again.
 * Intermediate files live in a temporary folder of their own, removed at the end. Subtitles are
 * worked out from the same slides and the same default of 4 seconds, so both defaults must change
 * together.
 */
import { mkdtempSync, rmSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import sharp from "sharp";
import { drawing, figure, ground, writing, type Tone } from "../pictures/drawing";
import { run } from "./run";

type Slide = {
  title: string[];
  note?: string;
  figure: string;
  speech?: string;
};

export type Film = {
  tone: Tone;
  slides: Slide[];
  /** How long each slide stands. */
  seconds?: number;
  /** Of `espeak-ng`, an American one unless given, and how many words it speaks in a minute. */
  voice?: string;
  speed?: number;
};

export const speak = (voice: string, text: string, file: string, speed = 135) =>
  run("espeak-ng", "-v", voice, "-s", String(speed), "-w", file, text);

/** Plucked notes for videos in which nobody speaks. */
function playMelody(file: string, seconds: number) {
  const notes = [261.6, 329.6, 392, 523.3, 440, 392, 329.6, 293.7];
  const expression = notes
    .map((pitch, index) => {
      // Seconds since this note was last plucked: note `index` starts at `index / 2` and returns
      // every 4 seconds. For index 1 it is mod(t+3.5,4), which is 0 at t = 0.5.
      const since = `mod(t+${(notes.length - index) / 2},${notes.length / 2})`;
      return `0.14*sin(2*PI*${pitch}*t)*exp(-3*${since})`;
    })
    .join("+");
  // Commas separate filters in `ffmpeg`, so those inside mod() are escaped.
  run(
    "ffmpeg",
    ...["-y", "-f", "lavfi", "-i"],
    `aevalsrc=${expression.replaceAll(",", "\\,")}:d=${seconds}`,
    file,
  );
}

/** Takes `espeak-ng` and `ffmpeg`. */
export async function film(content: Film, target: string) {
  const { tone, slides, seconds = 4, voice = "en-us", speed } = content;
  const folder = mkdtempSync(join(tmpdir(), "film-"));
  const size = { width: 960, height: 540 };
  const parts: string[] = [];
  for (const [index, slide] of slides.entries()) {
    const picture = join(folder, `${index}.png`);
    const sound = join(folder, `${index}.wav`);
    const part = join(folder, `${index}.mp4`);
    // The note moves down with the title: y is 416 under one line and 492 under two. A third line
    // would push it to 568, below the picture's height of 540.
    const svg = drawing(
      size,
      ground(size, tone),
      figure(slide.figure, 380, 40, 200),
      writing(480, 325, slide.title, { size: 56, weight: 900, align: "middle" }),
      writing(480, 340 + slide.title.length * 76, slide.note ? [slide.note] : [], {
        size: 34,
        weight: 500,
        align: "middle",
      }),
    );
    await sharp(Buffer.from(svg)).png().toFile(picture);
    if (slide.speech) speak(voice, slide.speech, sound, speed);
    else playMelody(sound, seconds);

    const length = String(seconds);
    // The looped picture and `apad` never end by themselves; `-t` cuts both. Sound starts after
    // 0.3 seconds, so at 4 seconds a speech has 3.7 before it is cut off.
    run(
      "ffmpeg",
      ...["-y", "-loop", "1", "-framerate", "10", "-i", picture, "-i", sound],
      ...["-af", "adelay=300,apad", "-t", length, "-ac", "1", "-ar", "22050"],
      ...["-c:v", "libx264", "-tune", "stillimage", "-crf", "26", "-pix_fmt", "yuv420p"],
      ...["-c:a", "aac", "-b:a", "32k", part],
    );
    parts.push(`file '${part}'`);
  }
  const list = join(folder, "parts.txt");
  writeFileSync(list, parts.join("\n"));
  // Copying works because all parts share size, codecs and sample rate. `-safe 0` permits the
  // absolute paths of the list.
  run(
    "ffmpeg",
    ...["-y", "-f", "concat", "-safe", "0", "-i", list],
    ...["-c", "copy", "-movflags", "+faststart", target],
  );
  rmSync(folder, { recursive: true });
}

/** What is spoken, as a WebVTT file. */
export function subtitlesOf({ slides, seconds = 4 }: Film): string {
  const time = (at: number) => new Date(at * 1000).toISOString().slice(11, 23);
  // Silent slides give no cue but still count in `index`, so later cues keep their time: slide 1
  // stands from 00:00:04.000 to 00:00:08.000.
  const cues = slides.flatMap(({ speech }, index) =>
    speech
      ? [`${time(index * seconds)} --> ${time((index + 1) * seconds)}\n${speech}\n`]
      : [],
  );
  return ["WEBVTT\n", ...cues].join("\n");
}
