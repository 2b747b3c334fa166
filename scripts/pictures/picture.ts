/*
 * Supplies the building blocks that the other pictures are made of. A Picture is plain data, and
 * its markup is joined as strings: icon and figure read shapes from installed packages, layers and
 * centred place them in a new box, and toSvg wraps the result as a document. Paths are relative to
 * the working directory, so the scripts have to run from the project's root.
 */
import { readFileSync } from "node:fs";

/** SVG markup in a box measured in points. */
export type Picture = { width: number; height: number; body: string };

export const colours = {
  white: "#FFFFFF",
  red: "#CF021A",
  navy: "#191F5F",
  blue: "#0F4582",
  sky: "#BFD5E2",
  teal: "#25958C",
  grey: "#7E7E7E",
  silver: "#B3B3B3",
};

type Weight = "regular" | "bold" | "fill" | "duotone";

/** An interface icon in one colour. */
export function icon(
  name: string,
  colour: string,
  size: number,
  weight: Weight = "regular",
): Picture {
  const file = weight === "regular" ? name : `${name}-${weight}`;
  const svg = readFileSync(
    `node_modules/@phosphor-icons/core/assets/${weight}/${file}.svg`,
    "utf8",
  );
  // Strips the outer svg tag at both ends, so that the shapes can stand inside another drawing.
  // The attributes of that tag go too, so the group below sets the colour, also for shapes that
  // use currentColor.
  const shapes = svg.replace(/^<svg[^>]*>|<\/svg>\s*$/g, "");
  // The icons are drawn on a grid of 256: size 32 gives 0.125.
  const scale = size / 256;
  return {
    width: size,
    height: size,
    body: `<g fill="${colour}" color="${colour}" transform="scale(${scale})">${shapes}</g>`,
  };
}

const figures: Record<string, { body: string } | undefined> = JSON.parse(
  readFileSync("node_modules/@iconify-json/fluent-emoji/icons.json", "utf8"),
).icons;

/** A larger figure in its own colours. */
export function figure(name: string, size: number): Picture {
  // A misspelt name stops the script here instead of leaving a blank picture.
  const found = figures[name];
  if (!found) throw new Error(`There is no figure ${name}`);
  return {
    width: size,
    height: size,
    body: `<g transform="scale(${size / 32})">${found.body}</g>`,
  };
}

/** Pictures one over the other, each at its place in a new box. */
export function layers(
  width: number,
  height: number,
  ...parts: (string | { picture: Picture; x: number; y: number })[]
): Picture {
  const body = parts
    .map((part) => (typeof part === "string" ? part : at(part.x, part.y, part.picture)))
    .join("");
  return { width, height, body };
}

/**
 * Drops the picture's own box: what reaches beyond it is not cut off.
 */
export const at = (x: number, y: number, { body }: Picture) =>
  `<g transform="translate(${x} ${y})">${body}</g>`;

/** A picture in the middle of a larger box; buttons that size themselves by it need the room. */
export function centred(
  picture: Picture,
  width: number,
  height = width,
  ground = "",
): Picture {
  const x = (width - picture.width) / 2;
  const y = (height - picture.height) / 2;
  return layers(width, height, ground, { picture, x, y });
}

/**
 * Scaling by -1 flips the drawing to the left of zero, and the shift by its width brings it back:
 * in a box of 40, x 10 lands at 30.
 */
export const mirrored = ({ width, height, body }: Picture): Picture => ({
  width,
  height,
  body: `<g transform="translate(${width} 0) scale(-1 1)">${body}</g>`,
});

export const disc = (size: number, colour: string, opacity = 1) =>
  `<circle cx="${size / 2}" cy="${size / 2}" r="${size / 2}" fill="${colour}" fill-opacity="${opacity}"/>`;

type Lettering = {
  size: number;
  colour: string;
  weight?: number;
  anchor?: "start" | "middle";
  spacing?: number;
};

export const text = (x: number, y: number, words: string, look: Lettering) =>
  `<text x="${x}" y="${y}" font-family="Noto Sans CJK TC" font-size="${look.size}" ` +
  `font-weight="${look.weight ?? 700}" fill="${look.colour}" ` +
  `letter-spacing="${look.spacing ?? 0}" text-anchor="${look.anchor ?? "start"}">${words}</text>`;

/**
 * The viewBox stays in points while the outer size grows, so a larger scale draws finer shapes,
 * not larger pixels.
 */
export const toSvg = ({ width, height, body }: Picture, scale = 1) =>
  `<svg xmlns="http://www.w3.org/2000/svg" xmlns:xlink="http://www.w3.org/1999/xlink" ` +
  `width="${width * scale}" height="${height * scale}" viewBox="0 0 ${width} ${height}">${body}</svg>`;
