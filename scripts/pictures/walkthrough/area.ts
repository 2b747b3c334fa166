/*
 * Builds the screens of a learning area from its title, banner and menu, and offers the cards,
 * headings and records that fill them. Callers make content strings with helpers such as book or
 * ranking and hand them to areaHome, which paints them first and then lays the banner and the menu
 * buttons over them. Positions are those of the 390 wide screen, and menuSpot derives its place
 * from the same function as the buttons, so hints follow when the menu moves.
 */
import { bookPictures } from "../../../service/content/pictures/books";
import { at, colours, figure, icon, text, type Picture } from "../picture";
import { pictures } from "../table";
import { withoutWords } from "./hint";
import { box, ground, line, page, raised, screen, sunken, type Box } from "./sketch";

/** Pieces that the sketches of the learning areas have in common. */

const { white, navy, blue } = colours;
export const dark = "#333333";
const pale = "#8C8F96";

const word = pictures["screen/Word"];
const header = pictures["screen/Common"];

export type Area = {
  title: string;
  /** On its banner, from dark to light. */
  banner: { greeting: string; figure: string; ground: [string, string] };
  /**
   * The position in this list is what openPage and menuSpot count by, from 0. Reordering it
   * changes which button looks pressed and which one a hint points at.
   */
  menu: { picture: Picture; label: string }[];
};

/**
 * Buttons are 62.4 wide with gaps of 9.7. Index 4 begins at 18.7 + 4 * 72.1 = 307.1 and ends at
 * 369.5, so five fit on the screen and a sixth would run over its right edge.
 */
const menuButton = (index: number): Box => ({
  x: 18.7 + index * 72.1,
  y: 196,
  width: 62.4,
  height: 62.4,
  radius: 8,
});

/**
 * Wider than the button by 4 on each side, and tall enough for the label below it: from 191 to
 * 282, with the label's baseline at 277.
 */
export const menuSpot = (index: number): Box => {
  const { x, y } = menuButton(index);
  return { x: x - 4, y: y - 5, width: 70.4, height: 91, radius: 12 };
};

/** A banner, the menu, and one of the pages that it opens. */
export function areaHome(
  { title, banner, menu }: Area,
  openPage: number,
  ...content: string[]
) {
  const [from, to] = banner.ground;
  // The ground-coloured rect covers everything down to y 290, which lets content look scrolled: a
  // book placed at 130 is 230 high and shows just its last 70. Content meant to be seen whole has
  // to start below 290.
  const top =
    `<defs><linearGradient id="banner" x1="0" y1="0" x2="1" y2="1">` +
    `<stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>` +
    `<rect width="${screen.width}" height="290" fill="${ground}"/>` +
    `<rect width="${screen.width}" height="184" fill="url(#banner)"/>` +
    text(24, 122, banner.greeting, { size: 27, colour: white }) +
    line(25, 140, 150, "#C5DDED") +
    at(278, 86, figure(banner.figure, 88)) +
    text(16, 66, `${title}-${menu[openPage].label}`, { size: 18, colour: white }) +
    at(314, 47, header.navigation_icon_search) +
    at(348, 47, header.navigation_icon_scanning);

  const buttons = menu.map(({ picture, label }, index) => {
    const place = menuButton(index);
    const isOpen = index === openPage;
    return (
      (isOpen ? sunken(place) : raised(place)) +
      at(place.x + 6.2, place.y + 6.2, picture) +
      text(place.x + 31.2, 277, label, {
        size: 12,
        colour: isOpen ? navy : "#4D4D4D",
        weight: isOpen ? 700 : 400,
        anchor: "middle",
      })
    );
  });
  // The order matters: content lies at the bottom, the top strip hides what reaches under it, and
  // the buttons come after that strip, which would otherwise cover them. The page adds its tab bar
  // last.
  return page(navy, ...content, top, ...buttons);
}

/** A picture of the catalogue. As an image of its own it keeps its names to itself. */
function bookCover(code: string, x: number, y: number, size: number): string {
  // Words have to become bars before the encoding, since the later pass in hintPicture searches
  // for text elements and finds none inside base64.
  const data = Buffer.from(withoutWords(bookPictures[`covers/${code}`])).toString(
    "base64",
  );
  // The xlink prefix has to be declared by the svg element that finally encloses this.
  return `<image x="${x}" y="${y}" width="${size}" height="${size}" xlink:href="data:image/svg+xml;base64,${data}"/>`;
}

/**
 * Here y is the baseline of the title; the rule is drawn 10 below it.
 */
export const heading = (y: number, title: string) =>
  text(16, y, title, { size: 16, colour: blue }) +
  text(336, y, "更多", { size: 13, colour: pale, weight: 400 }) +
  at(362, y - 11, icon("caret-right", pale, 12, "bold")) +
  box({ x: 16, y: y + 10, width: 358, height: 1, radius: 0 }, `fill="${blue}"`);

const cell = { width: 173, height: 230 };
const columns = [15.6, 201.2];

/**
 * The column is 0 or 1, an index into columns. The cover is 166 wide, which leaves 3.5 on either
 * side of the 173 wide card.
 */
export const book = (column: number, y: number, code: string, title: string) => {
  const x = columns[column];
  return (
    raised({ ...cell, x, y, radius: 6 }) +
    bookCover(code, x + 3.5, y + 3.5, 166) +
    at(x + 139, y + 139, word.word_icon_like_outline) +
    text(x + 6, y + 191, title, { size: 13, colour: dark, weight: 400 }) +
    line(x + 6, y + 208, 54)
  );
};

/** Four books under the filter, by their titles. */
export const ranking = (...books: [code: string, title: string][]) =>
  raised({ x: 16, y: 298, width: 358, height: 30, radius: 5 }) +
  at(26, 306, word.kiv_icon_filter_B) +
  text(46, 318, "篩選", { size: 13, colour: blue }) +
  line(92, 309, 54) +
  line(162, 309, 40) +
  line(218, 309, 40) +
  books
    .map(([code, title], index) => {
      // Fills two rows of two: index 1 goes to column 1 at 360, index 2 to column 0 at 622. A
      // fifth book would land on the third, as there is no further row. The rank stands 7 above
      // its card.
      const [column, y] = [index % 2, index < 2 ? 360 : 622];
      const rank = text(columns[column], y - 7, `${index + 1}.`, {
        size: 13,
        colour: blue,
      });
      return rank + book(column, y, code, title);
    })
    .join("");

/**
 * The card is 102 high, so records in a list need a larger step than that. The cover is inset by 4
 * on each side, hence 94.
 */
export const record = (y: number, code: string, title: string, place: string) =>
  raised({ x: 16, y, width: 102, height: 102, radius: 6 }) +
  bookCover(code, 20, y + 4, 94) +
  text(134, y + 32, title, { size: 15, colour: dark }) +
  text(134, y + 58, "上次使用時間", { size: 13, colour: pale, weight: 400 }) +
  text(134, y + 78, place, { size: 13, colour: pale, weight: 400 });
