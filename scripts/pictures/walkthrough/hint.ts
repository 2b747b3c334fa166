import { colours, layers, type Picture } from "../picture";
import { box, screen, type Box } from "./sketch";

/** One place of a screen that a guide speaks about. */
export type Hint = { page: Picture; spot: Box };

/** The page, dark but for the spot. What there is to say about it, the app writes over it. */
export function hintPicture({ page, spot }: Hint): Picture {
  const { width, height } = screen;
  return layers(
    width,
    height,
    withoutWords(page.body),
    `<mask id="spot"><rect width="${width}" height="${height}" fill="#fff"/>${box(spot, `fill="#000"`)}</mask>`,
    `<rect width="${width}" height="${height}" fill="#10131F" fill-opacity=".74" mask="url(#spot)"/>`,
    box(spot, `fill="none" stroke="${colours.white}" stroke-width="2.5"`),
  );
}

/** Learners of all languages see the same pictures: each text becomes a bar about as long. */
export const withoutWords = (svg: string): string =>
  svg.replace(/<text ([^>]*)>([^<]*)<\/text>/g, (_text, look: string, words: string) => {
    const given = (name: string) => look.match(`\\b${name}="([^"]*)"`)?.[1] ?? "";
    const size = Number(given("font-size"));
    const width = size * lengthOf(words);
    const x = Number(given("x")) - (given("text-anchor") === "middle" ? width / 2 : 0);
    const y = Number(given("y")) - size * 0.65;
    const bar = { x, y, width, height: size * 0.55, radius: size * 0.275 };
    return box(bar, `fill="${given("fill")}" fill-opacity=".45"`);
  });

/** In Chinese characters; a letter takes about half the room. */
const lengthOf = (words: string): number =>
  [...words].reduce((length, sign) => length + (sign < "\u2000" ? 0.55 : 1), 0);
