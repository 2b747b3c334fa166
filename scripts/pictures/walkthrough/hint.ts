import { colours, figure, layers, mirrored, text, type Picture } from "../picture";
import { box, screen, type Box } from "./sketch";

/** What the parrot says about one place of a screen. */
export type Hint = { page: Picture; spot: Box; words: string; bubbleTop: number };

/** The page, dark but for the spot, and darkest behind the words. */
export function hintPicture({ page, spot, words, bubbleTop }: Hint): Picture {
  const { width, height } = screen;
  const { white } = colours;
  return layers(
    width,
    height,
    { picture: page, x: 0, y: 0 },
    `<defs><linearGradient id="dusk" x1="0" y1="0" x2="0" y2="1"><stop stop-color="#10131F" offset="0" stop-opacity="0"/>`,
    `<stop stop-color="#10131F" offset=".25" stop-opacity=".6"/><stop stop-color="#10131F" offset=".75" stop-opacity=".6"/>`,
    `<stop stop-color="#10131F" offset="1" stop-opacity="0"/></linearGradient></defs>`,
    `<mask id="spot"><rect width="${width}" height="${height}" fill="#fff"/>${box(spot, `fill="#000"`)}</mask>`,
    `<g fill="#10131F" mask="url(#spot)"><rect width="${width}" height="${height}" fill-opacity=".74"/>`,
    `<rect y="${bubbleTop - 32}" width="${width}" height="124" fill="url(#dusk)"/></g>`,
    box(spot, `fill="none" stroke="${white}" stroke-width="2.5"`),
    box({ x: 88, y: bubbleTop, width: 286, height: 56, radius: 18 }, `fill="${white}"`),
    `<path d="M92 ${bubbleTop + 22}L78 ${bubbleTop + 33} 92 ${bubbleTop + 38}Z" fill="${white}"/>`,
    text(231, bubbleTop + 34, words, { size: 17, colour: "#222222", anchor: "middle" }),
    { picture: mirrored(figure("parrot", 68)), x: 10, y: bubbleTop - 4 },
  );
}
