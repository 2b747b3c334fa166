/*
 * Each helper returns a string of SVG, and drawing wraps such strings into a finished picture.
 * Later parts cover earlier ones, so callers put the ground first. Texts are inserted as they
 * stand, so an ampersand must already be written as an entity.
 */
import { icons } from "@iconify-json/fluent-emoji";

/** Pieces of SVG that the pictures of the catalogue are put together from. */

export type Tone = { dark: string; light: string };

export type Size = { width: number; height: number };

export const drawing = ({ width, height }: Size, ...parts: string[]) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"
    viewBox="0 0 ${width} ${height}">${parts.join("")}</svg>`;

/** The ground of every picture: one colour growing lighter, and words as a wave at its foot. */
export function ground({ width, height }: Size, { dark, light }: Tone): string {
  const wave = (level: number, swing: number, shift: number) => {
    const y = height * level;
    const quarter = width / 4;
    // Three half-waves of width / 2 each, the t commands mirroring the one before. The line ends
    // at 1.5 × width - shift, so shift may be at most half the width; with 600 and 270 it runs
    // from -270 to 630.
    return `M${-shift} ${y} q${quarter} ${-swing} ${quarter * 2} 0 t${quarter * 2} 0
      t${quarter * 2} 0 V${height} H${-shift} Z`;
  };
  return `
    <defs><linearGradient id="ground" x1="0" y1="0" x2="1" y2="1">
      <stop offset="0" stop-color="${dark}"/><stop offset="1" stop-color="${light}"/>
    </linearGradient></defs>
    <rect width="${width}" height="${height}" fill="url(#ground)"/>
    <path d="${wave(0.78, height * 0.12, width * 0.1)}" fill="#fff" opacity="0.1"/>
    <path d="${wave(0.86, height * 0.1, width * 0.45)}" fill="${dark}" opacity="0.45"/>
    <path d="${wave(0.93, height * 0.07, width * 0.2)}" fill="${dark}" opacity="0.6"/>`;
}

/** A figure of the emoji family, on a soft shadow of its own. */
export function figure(name: string, x: number, y: number, size: number): string {
  const icon = icons.icons[name];
  if (!icon) throw new Error(`There is no figure "${name}"`);
  return `
    <ellipse cx="${x + size / 2}" cy="${y + size * 0.97}" rx="${size * 0.36}"
      ry="${size * 0.045}" fill="#000" opacity="0.16"/>
    <svg x="${x}" y="${y}" width="${size}" height="${size}" viewBox="0 0 32 32">
      ${icon.body}</svg>`;
}

type TextStyle = {
  size: number;
  color?: string;
  weight?: 400 | 500 | 700 | 900;
  align?: "start" | "middle" | "end";
  opacity?: number;
};

/** One line for each text. */
export function writing(
  x: number,
  y: number,
  lines: string[],
  { size, color = "#fff", weight = 700, align = "start", opacity = 1 }: TextStyle,
): string {
  // y is the baseline of the first line. An empty list gives an empty string, which the posters
  // use for a missing foot.
  return lines
    .map(
      (line, index) => `<text x="${x}" y="${y + index * size * 1.35}" fill="${color}"
        font-family="Noto Sans CJK TC, Loma, DejaVu Sans, sans-serif" font-size="${size}"
        font-weight="${weight}" text-anchor="${align}" opacity="${opacity}">${line}</text>`,
    )
    .join("");
}

/**
 * Counts each character as one full size wide, as Chinese ones are: 單字 at 24 gives 24 × 3.4 =
 * 81.6.
 */
export const label = (x: number, y: number, text: string, size: number) => `
  <rect x="${x}" y="${y}" width="${size * (text.length + 1.4)}" height="${size * 1.7}"
    rx="${size * 0.85}" fill="#fff" opacity="0.22"/>
  ${writing(x + size * 0.7, y + size * 1.22, [text], { size, weight: 500 })}`;
