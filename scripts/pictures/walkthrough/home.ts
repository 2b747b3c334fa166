/*
 * Sketches the home page at the size of the shared screen and lists the places on it that hints
 * light up. The drawing goes through page, which supplies the ground, the shadow filters and the
 * tab bar, so only the banner's gradient is defined here. All hints share this one picture and
 * differ in their spot.
 */
import { at, colours, figure, text, type Picture } from "../picture";
import { pictures } from "../table";
import type { Hint } from "./hint";
import { box, line, page, raised, screen } from "./sketch";

const { white, red } = colours;

const home = pictures["screen/Homepage"];
const header = pictures["screen/Common"];

/** As on a phone of this size. */
const cell = { width: 172, height: 151 };
/**
 * Cards of 172 by 151 in two columns: the first ends at 188, the second runs from 202 to 374,
 * which leaves 16 at both edges of the screen. The rows are 17 apart.
 */
const cells = [
  { x: 16, y: 461, picture: home.home_photo_en },
  { x: 202, y: 461, picture: home.home_photo_test },
  { x: 16, y: 629, picture: home.home_photo_conversation },
  { x: 202, y: 629, picture: home.home_photo_contact },
];
/**
 * Scales by width alone, so height grows by the same factor: a picture 86 wide would be doubled.
 * Just the body changes; width and height still give the old size.
 */
const enlarged = (picture: Picture): Picture => ({
  ...picture,
  body: `<g transform="scale(${cell.width / picture.width})">${picture.body}</g>`,
});

/**
 * Parts are painted in this order, so the figures come after the bar or card that they stand out
 * from. The red passed first colours the disc behind the home tab.
 */
const homePage = page(
  red,
  `<defs><linearGradient id="banner" x1="0" y1="0" x2="1" y2="1">` +
    `<stop offset="0" stop-color="#C9465A"/><stop offset="1" stop-color="#E9A15B"/></linearGradient></defs>`,
  `<rect width="${screen.width}" height="184" fill="url(#banner)"/>`,
  at(150, 86, figure("books", 84)),
  at(16, 42, home.logo),
  at(314, 46, header.navigation_icon_search),
  at(348, 46, header.navigation_icon_scanning),
  at(130, 204, home.home_icon_user),
  line(152, 209, 107),
  box({ x: 16, y: 242, width: 358, height: 39, radius: 19.5 }, `fill="${red}"`),
  at(16, 232, home.home_figure_event),
  at(66, 236, home.home_icon_dialog),
  line(128, 258, 150, white),
  raised({ x: 20, y: 305, width: 350, height: 142, radius: 8 }),
  at(323, 249, home.home_figure_daily),
  text(32, 335, "每日一課", { size: 15, colour: "#333333" }),
  at(32, 352, home.home_icon_speaker),
  text(74, 364, "wave", { size: 15, colour: red }),
  line(118, 355, 80),
  line(74, 374, 90),
  at(32, 399, home.home_icon_speaker),
  line(74, 402, 250),
  line(74, 422, 150),
  ...cells.map(
    ({ x, y, picture }) =>
      raised({ x, y, ...cell, radius: 8 }) + at(x, y, enlarged(picture)),
  ),
);

/**
 * Spots follow the positions above by hand. The second surrounds the card at 20, 305, which is 350
 * by 142, with a margin of 4 to 8. The third has a radius of half its height, which makes its ends
 * round. The last is centred on the menu tab: 327 + 61 / 2 = 357.5, the middle that tabBar works
 * out for its last entry.
 */
export const homeHints: Hint[] = [
  {
    page: homePage,
    spot: { x: 8, y: 453, width: 374, height: 310, radius: 16 },
  },
  {
    page: homePage,
    spot: { x: 12, y: 301, width: 366, height: 154, radius: 16 },
  },
  {
    page: homePage,
    spot: { x: 303, y: 34, width: 80, height: 50, radius: 25 },
  },
  {
    page: homePage,
    spot: { x: 327, y: 780, width: 61, height: 61, radius: 16 },
  },
];
