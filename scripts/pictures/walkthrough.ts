/*
 * Draws a fixed 390 by 844 sketch of the home page and, separately, the hints that go over it, all
 * as strings of SVG. Small helpers turn boxes and bars into rect elements, which are joined in
 * painting order, so a later piece covers an earlier one. The joined string becomes the body of
 * homePage, while each entry of hints passes through hintPicture to become an overlay. The
 * overlays contain no page, so their coordinates have to follow by hand whatever is moved in
 * homePageBody.
 */
import { pictures } from "./table";
import {
  at,
  colours,
  disc,
  figure,
  layers,
  mirrored,
  text,
  type Picture,
} from "./picture";

const { white, red } = colours;
const width = 390;
const height = 844;

const home = pictures["screen/Homepage"];
const tabs = pictures["screen/Tabbar"];
const header = pictures["screen/Common"];

type Box = { x: number; y: number; width: number; height: number; radius: number };

const box = ({ x, y, width, height, radius }: Box, look: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" ${look}/>`;

/**
 * Refers to the filter by its id, so the box has its shadow only inside a drawing that defines
 * "raised", as the defs at the start of homePageBody do.
 */
const raised = (place: Box) => box(place, `fill="#F4F4F4" filter="url(#raised)"`);

/**
 * The radius is half the thickness, which gives the bar round ends: at the default of 8 it is 4.
 */
const line = (x: number, y: number, length: number, colour = "#C9CCD2", thick = 8) =>
  box({ x, y, width: length, height: thick, radius: thick / 2 }, `fill="${colour}"`);

const tabNames = ["home", "notice", "like", "mall", "user", "menu"];
const tabLabels = ["首頁", "通知", "我的最愛", "商城", "會員專區", "分類"];
/**
 * 390 / 6 = 65 for each tab, home included, although home is drawn apart from the others.
 */
const tabWidth = width / tabNames.length;

/**
 * The path starts at y 780 and dips to 816 around x 33, which leaves a hollow under the red disc.
 * The disc spans x 4 to 61, so its middle at 32.5 fits both the hollow and the first tab of 65.
 * Home has no label here.
 */
const tabBar =
  `<path d="M0 780H2q8 0 11 12c4 16 10 24 20 24s16-8 20-24q3-12 11-12H390V844H0Z" fill="${white}"/>` +
  at(4, 752, { width: 57, height: 57, body: disc(57, red) }) +
  at(16.5, 764.5, tabs.tabbar_icon_home_outline) +
  tabNames
    .slice(1)
    .map((name, index) => {
      // After slice(1) index 0 is the second tab, hence 1.5 widths to its middle: 65 * 1.5 = 97.5
      // for "notice", 357.5 for "menu". For the same reason the label is taken at index + 1.
      const middle = tabWidth * (index + 1.5);
      const label = text(middle, 828, tabLabels[index + 1], {
        size: 11,
        colour: "#898989",
        weight: 400,
        anchor: "middle",
      });
      return at(middle - 13, 787, tabs[`tabbar_icon_${name}`]) + label;
    })
    .join("");

const cells = [
  { x: 16, y: 440, picture: home.home_photo_en },
  { x: 210, y: 440, picture: home.home_photo_test },
  { x: 16, y: 601, picture: home.home_photo_conversation },
  { x: 210, y: 601, picture: home.home_photo_contact },
];

/**
 * The defs come with the body because raised and the banner point to their ids. The tab bar is
 * joined last so that it lies over anything that reaches down to it.
 */
const homePageBody =
  `<defs><filter id="raised" x="-10%" y="-20%" width="120%" height="150%">` +
  `<feDropShadow dx="2" dy="3" stdDeviation="3" flood-color="#B9BEC6" flood-opacity=".8"/></filter>` +
  `<linearGradient id="banner" x1="0" y1="0" x2="1" y2="1">` +
  `<stop offset="0" stop-color="#C9465A"/><stop offset="1" stop-color="#E9A15B"/></linearGradient></defs>` +
  `<rect width="${width}" height="${height}" fill="#F4F4F4"/>` +
  `<rect width="${width}" height="184" fill="url(#banner)"/>` +
  at(150, 86, figure("books", 84)) +
  at(16, 50, home.logo) +
  at(308, 54, header.navigation_icon_search) +
  at(346, 54, header.navigation_icon_scanning) +
  at(140, 199, home.home_icon_user) +
  line(164, 204, 90) +
  box({ x: 22, y: 228, width: 346, height: 39, radius: 19.5 }, `fill="${red}"`) +
  at(14, 212, home.home_figure_event) +
  at(74, 224, home.home_icon_dialog) +
  line(142, 243, 150, white) +
  raised({ x: 20, y: 326, width: 350, height: 100, radius: 8 }) +
  at(302, 270, home.home_figure_daily) +
  text(32, 352, "每日學堂", { size: 15, colour: "#333333" }) +
  at(30, 364, home.home_icon_speaker) +
  text(70, 385, "wave", { size: 15, colour: red }) +
  line(114, 376, 70) +
  line(70, 402, 220) +
  cells
    .map(
      ({ x, y, picture }) =>
        raised({ x, y, width: 164, height: 144, radius: 8 }) + at(x, y, picture),
    )
    .join("") +
  tabBar;

/** The home page, simplified: what a learner has just seen lies under the hints. */
export const homePage: Picture = { width, height, body: homePageBody };

/**
 * The spot is what stays visible and bubbleTop is the upper edge of the speech bubble, both in
 * page coordinates.
 */
type Hint = { spot: Box; words: string; bubbleTop: number };

/**
 * Each bubble is 56 high and has to stay clear of its own spot. The first runs from 331 to 387,
 * above a spot that begins at 432; the second begins at 456, below a spot that ends at 432.
 */
const hints: Hint[] = [
  {
    spot: { x: 8, y: 432, width: 374, height: 319, radius: 16 },
    words: "想學什麼，就點哪一張卡片。",
    bubbleTop: 331,
  },
  {
    spot: { x: 12, y: 271, width: 366, height: 161, radius: 16 },
    words: "每天認識一個字，點開就能聽。",
    bubbleTop: 456,
  },
  {
    spot: { x: 298, y: 42, width: 84, height: 50, radius: 25 },
    words: "在這裡找書，或掃描書上的條碼。",
    bubbleTop: 118,
  },
  {
    spot: { x: 327, y: 778, width: 61, height: 62, radius: 16 },
    words: "迷路了嗎？分類帶你到每個地方。",
    bubbleTop: 672,
  },
];

/**
 * In the mask white keeps the dark sheet and black cuts it away, so the page below shows through
 * the spot. The outline is a box of its own because the mask would cut into it. The words are
 * centred at 231, the middle of a bubble that starts at 88 and is 286 wide, and the small path is
 * its tail, pointing left to the parrot.
 */
function hintPicture({ spot, words, bubbleTop }: Hint): Picture {
  return layers(
    width,
    height,
    `<mask id="spot"><rect width="${width}" height="${height}" fill="#fff"/>${box(spot, `fill="#000"`)}</mask>`,
    `<rect width="${width}" height="${height}" fill="#10131F" fill-opacity=".74" mask="url(#spot)"/>`,
    box(spot, `fill="none" stroke="${white}" stroke-width="2.5"`),
    box({ x: 88, y: bubbleTop, width: 286, height: 56, radius: 18 }, `fill="${white}"`),
    `<path d="M92 ${bubbleTop + 22}L78 ${bubbleTop + 33} 92 ${bubbleTop + 38}Z" fill="${white}"/>`,
    text(231, bubbleTop + 34, words, { size: 17, colour: "#222222", anchor: "middle" }),
    { picture: mirrored(figure("parrot", 68)), x: 10, y: bubbleTop - 4 },
  );
}

/** Laid over the home page one after the other, at a learner's first visit. */
export const homeHints = hints.map(hintPicture);
