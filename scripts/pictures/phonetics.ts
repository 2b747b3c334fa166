/** Draws the signs of phonetic transcriptions into the table that the app reads. */
import { readFileSync, writeFileSync } from "node:fs";
import { parse } from "opentype.js";
import type { Font } from "opentype.js";
import { format } from "prettier";

const table = "src/widgets/phonetics/kkGlyphs.json";

const subsets = ["latin", "latin-ext", "greek"].map((subset): Font => {
  const folder = "node_modules/@fontsource/gentium-plus/files";
  const { buffer } = Uint8Array.from(
    readFileSync(`${folder}/gentium-plus-${subset}-400-normal.woff`),
  );
  return parse(buffer);
});

/** Signs that a transcription is written in, as wide as the font makes them. */
const letters = "abcdefhijklnoprstuvwxyzæðŋɑɒɔəɚɛɜɝɡɪʃʊʌʒθʤʧ()/";

/** The others are fitted into these widths. */
const widths: Record<string, number> = {
  0: 32.85,
  1: 33.16,
  2: 30.78,
  3: 29.12,
  4: 35.6,
  5: 35.59,
  6: 66.48,
  7: 66.32,
  8: 70.05,
  9: 55.13,
  q: 28.19,
  "`": 20.21,
  g: 36.89,
  Q: 30.57,
  m: 59.38,
  B: 11.45,
  ",": 32.13,
  ".": 32.75,
  "-": 33.96,
  ";": 14.71,
  "@": 45,
  "[": 20.31,
  "]": 20.31,
  A: 32.85,
  C: 32.85,
  D: 51.66,
  E: 36.63,
  F: 36.63,
  G: 36.37,
  H: 38.55,
  I: 36.63,
  J: 47.56,
  K: 52.07,
};

/** The line that the letters stand on, in a box 70 high. */
const baseline = 53;
/** The font size at which an "m" is as wide as in `widths`. It gives the `letters` their widths. */
const advanceSize = 73.93;
/** A little smaller, so that nothing between the top of "ʃ" and its foot is cut off. */
const size = 69.5;

const bar = (middle: number, top: number, bottom: number, width = 4) =>
  `M${middle - width / 2} ${top}h${width}v${bottom - top}h${-width}Z`;

/** Stress and length. */
const strokes: Record<string, Glyph> = {
  ˈ: { width: 15, path: bar(7.5, 1, 18) },
  ˌ: { width: 15, path: bar(7.5, 50, 67) },
  ː: { width: 17, path: "M3 22h11l-5.5 10ZM3 53h11l-5.5 -10Z" },
};

type Glyph = { width: number; path: string };

function letter(sign: string, fixedWidth?: number): Glyph {
  const font = subsets.find((subset) => subset.charToGlyphIndex(sign) > 0);
  if (!font) throw new Error(`The font has no ${sign}`);
  const advance = (font.charToGlyph(sign).advanceWidth ?? 0) / font.unitsPerEm;
  const width = fixedWidth ?? round(advance * advanceSize);
  const squeeze = Math.min(width / (advance * size), 1);

  const path = font.getPath(sign, 0, baseline, size);
  const { y1: top } = path.getBoundingBox();
  const left = (width - advance * size * squeeze) / 2;
  for (const command of path.commands) {
    const points = command as unknown as Record<string, number>;
    for (const name of ["x", "x1", "x2"])
      if (name in points) points[name] = points[name] * squeeze + left;
    for (const name of ["y", "y1", "y2"])
      if (name in points) points[name] -= Math.min(top, 0);
  }
  return { width, path: path.toPathData(1) };
}

/** A consonant that makes a syllable by itself. */
function syllabic(consonant: string): Glyph {
  const { width, path } = letter(consonant, widths[consonant]);
  return { width, path: path + bar(round(width / 2), 57, 69) };
}

const round = (width: number) => Math.round(width * 100) / 100;

export async function drawPhonetics() {
  const glyphs = Object.fromEntries([
    ...[...letters].map((sign) => [sign, letter(sign)] as const),
    ...Object.entries(widths).map(([sign, width]) => [sign, letter(sign, width)]),
    ...["l", "m", "n"].map((sign) => [`${sign}\u0329`, syllabic(sign)]),
    ...Object.entries(strokes),
  ]);
  writeFileSync(table, await format(JSON.stringify(glyphs), { parser: "json" }));
}
