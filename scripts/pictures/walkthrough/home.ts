import { at, colours, figure, text } from "../picture";
import { pictures } from "../table";
import type { Hint } from "./hint";
import { box, line, page, raised, screen } from "./sketch";

const { white, red } = colours;

const home = pictures["screen/Homepage"];
const header = pictures["screen/Common"];

const cells = [
  { x: 16, y: 440, picture: home.home_photo_en },
  { x: 210, y: 440, picture: home.home_photo_test },
  { x: 16, y: 601, picture: home.home_photo_conversation },
  { x: 210, y: 601, picture: home.home_photo_contact },
];

const homePage = page(
  red,
  `<defs><linearGradient id="banner" x1="0" y1="0" x2="1" y2="1">` +
    `<stop offset="0" stop-color="#C9465A"/><stop offset="1" stop-color="#E9A15B"/></linearGradient></defs>`,
  `<rect width="${screen.width}" height="184" fill="url(#banner)"/>`,
  at(150, 86, figure("books", 84)),
  at(16, 50, home.logo),
  at(308, 54, header.navigation_icon_search),
  at(346, 54, header.navigation_icon_scanning),
  at(140, 199, home.home_icon_user),
  line(164, 204, 90),
  box({ x: 22, y: 228, width: 346, height: 39, radius: 19.5 }, `fill="${red}"`),
  at(14, 212, home.home_figure_event),
  at(74, 224, home.home_icon_dialog),
  line(142, 243, 150, white),
  raised({ x: 20, y: 326, width: 350, height: 100, radius: 8 }),
  at(302, 270, home.home_figure_daily),
  text(32, 352, "每日一課", { size: 15, colour: "#333333" }),
  at(30, 364, home.home_icon_speaker),
  text(70, 385, "wave", { size: 15, colour: red }),
  line(114, 376, 70),
  line(70, 402, 220),
  ...cells.map(
    ({ x, y, picture }) =>
      raised({ x, y, width: 164, height: 144, radius: 8 }) + at(x, y, picture),
  ),
);

export const homeHints: Hint[] = [
  {
    page: homePage,
    spot: { x: 8, y: 432, width: 374, height: 319, radius: 16 },
  },
  {
    page: homePage,
    spot: { x: 12, y: 271, width: 366, height: 161, radius: 16 },
  },
  {
    page: homePage,
    spot: { x: 298, y: 42, width: 84, height: 50, radius: 25 },
  },
  {
    page: homePage,
    spot: { x: 327, y: 780, width: 61, height: 61, radius: 16 },
  },
];
