import { colours, layers, text, type Picture } from "./picture";

/** A wavy line from left to right, `bends` half waves long. */
export function wave(x: number, y: number, width: number, bends: number, lift: number) {
  const step = width / bends;
  return `M${x} ${y}q${step / 2} ${-2 * lift} ${step} 0${`t${step} 0`.repeat(bends - 1)}`;
}

/** The character 言, "word": its lines are waves, its box is a speech bubble. Drawn on 100 × 100. */
export function mark(colour: string, size: number): Picture {
  const strokes = [
    "M45 6L55 11",
    wave(8, 28, 84, 4, -4),
    wave(25, 44, 50, 2, 4),
    wave(25, 59, 50, 2, 4),
  ].join("");
  const bubble =
    "M30 73H70a4 4 0 0 1 4 4V86a4 4 0 0 1-4 4H49L38 97V90H30a4 4 0 0 1-4-4V77a4 4 0 0 1 4-4Z";
  return {
    width: size,
    height: size,
    body:
      `<g transform="scale(${size / 100})" fill="none" stroke="${colour}" ` +
      `stroke-width="8" stroke-linecap="round" stroke-linejoin="round">` +
      `<path d="${strokes}"/><path d="${bubble}" stroke-width="7"/></g>`,
  };
}

/** Start-up screen: stands on the red ground. */
export const landingLogo = layers(
  240,
  250,
  { picture: mark(colours.white, 136), x: 52, y: 4 },
  text(124, 200, "言波", {
    size: 42,
    colour: colours.white,
    anchor: "middle",
    spacing: 8,
  }),
  text(123.5, 234, "KOTONAMI", {
    size: 17,
    colour: colours.white,
    anchor: "middle",
    spacing: 7,
  }),
);

/** Home header: stands on any banner, so it brings its own ground. */
export const headerLogo = layers(
  112,
  34,
  `<rect width="112" height="34" rx="17" fill="${colours.red}"/>`,
  { picture: mark(colours.white, 21), x: 14, y: 6 },
  text(43, 24, "言波", { size: 19, colour: colours.white, spacing: 2 }),
);

const redGround = (size: number) =>
  `<defs><linearGradient id="ground" x1="0" y1="0" x2="0" y2="1">` +
  `<stop offset="0" stop-color="#E3132B"/><stop offset="1" stop-color="#B80016"/>` +
  `</linearGradient></defs><rect width="${size}" height="${size}" fill="url(#ground)"/>`;

const markOn = (size: number, markSize: number, ground: string) =>
  layers(size, size, ground, {
    picture: mark(colours.white, markSize),
    x: (size - markSize) / 2,
    y: (size - markSize) / 2,
  });

export const appIcon = markOn(1024, 660, redGround(1024));

/** Phones cut this one to a circle or a square: only the middle 66 % is sure to show. */
export const appIconForeground = markOn(1024, 470, "");

/** Stands on red while a phone opens the app. Android cuts it to a circle. */
export const launchLogo = markOn(640, 544, "");

/** Android takes the shape alone, and colours it itself. */
export const notificationIcon = markOn(96, 80, "");

export const favicon = markOn(
  64,
  50,
  `<rect width="64" height="64" rx="14" fill="${colours.red}"/>`,
);
