/*
 * Supplies the frame and the basic shapes for sketches of the app's screens. Shapes are strings of
 * SVG, and bareScreen joins them into a Picture behind which it puts the filter definitions and
 * the ground; page does the same and adds a tab bar on top. The outline of that bar comes from the
 * app's own tabShape module, so the sketch follows the app when the bar's shape changes.
 */
import {
  getTabShape,
  notchOffset,
  notchWidth,
  TAB_BAR_HEIGHT,
} from "../../../src/app/areas/tabBar/tabShape";
import { at, colours, disc, icon, text, type Picture } from "../picture";
import { pictures } from "../table";

/** Pieces that the sketches of the app's screens are put together from. */

export const screen = { width: 390, height: 844 };

export const ground = "#F4F4F4";

export type Box = { x: number; y: number; width: number; height: number; radius: number };

export const box = ({ x, y, width, height, radius }: Box, look: string) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" ${look}/>`;

/**
 * Works through the filter id that looks defines, so it belongs in the parts of a page or
 * bareScreen; the same holds for sunken.
 */
export const raised = (place: Box) =>
  box(place, `fill="${ground}" filter="url(#raised)"`);

export const sunken = (place: Box) =>
  box(place, `fill="${ground}" filter="url(#sunken)"`);

/** Stands for text that nobody needs to read. */
export const line = (x: number, y: number, length: number, colour = "#C9CCD2") =>
  box({ x, y, width: length, height: 8, radius: 4 }, `fill="${colour}"`);

/**
 * The sunken filter moves the shape 3 right and 4 down, blurs it and keeps what the moved copy no
 * longer covers of the original. That leaves a soft rim along the top and left, which is coloured
 * and merged over the shape as an inner shadow.
 */
const looks =
  `<defs><filter id="raised" x="-10%" y="-20%" width="120%" height="150%">` +
  `<feDropShadow dx="2" dy="3" stdDeviation="3" flood-color="#B9BEC6" flood-opacity=".8"/></filter>` +
  `<filter id="sunken"><feOffset dx="3" dy="4"/><feGaussianBlur stdDeviation="2.5"/>` +
  `<feComposite in="SourceGraphic" operator="out" result="rim"/><feFlood flood-color="#AEB4BE"/>` +
  `<feComposite in2="rim" operator="in" result="shade"/>` +
  `<feMerge><feMergeNode in="SourceGraphic"/><feMergeNode in="shade"/></feMerge></filter></defs>`;

/**
 * Home is missing because tabBar draws it apart, so widths are counted with tabs.length + 1.
 */
const tabs = [
  { picture: "notice", label: "通知" },
  { picture: "like", label: "我的最愛" },
  { picture: "mall", label: "商城" },
  { picture: "user", label: "會員專區" },
  { picture: "menu", label: "分類" },
];

/**
 * The colour fills the disc behind the home icon, which sets one area's bar apart from another's.
 * Whatever the notch leaves open shows the box of ground colour drawn first, not the page's
 * content.
 */
function tabBar(colour: string): string {
  const { width, height } = screen;
  const top = height - TAB_BAR_HEIGHT;
  const tabWidth = width / (tabs.length + 1);
  const shape = getTabShape(width, TAB_BAR_HEIGHT, notchWidth, TAB_BAR_HEIGHT);
  const icons = pictures["screen/Tabbar"];

  return (
    box({ x: 0, y: top, width, height: TAB_BAR_HEIGHT, radius: 0 }, `fill="${ground}"`) +
    `<path transform="translate(${notchOffset(width, tabs.length + 1, 0)} ${top})" d="${shape}" fill="#FFFFFF"/>` +
    at(2.5, 764, { width: 60, height: 60, body: disc(60, colour) }) +
    at(16.5, 778, icons.tabbar_icon_home_outline) +
    tabs
      .map(({ picture, label }, index) => {
        // Index 0 is the second tab on screen: 65 * 1.5 = 97.5, and its icon starts 13 to the
        // left, at 84.5.
        const middle = tabWidth * (index + 1.5);
        // With as const the anchor keeps the type "middle" instead of widening to string.
        const look = {
          size: 12,
          colour: "#898989",
          weight: 400,
          anchor: "middle",
        } as const;
        return (
          at(middle - 13, 790, icons[`tabbar_icon_${picture}`]) +
          text(middle, 829, label, look)
        );
      })
      .join("")
  );
}

/** A whole screen on the app's ground, with the tab bar of its area. */
export const page = (areaColour: string, ...parts: string[]) =>
  bareScreen(...parts, tabBar(areaColour));

/**
 * The definitions travel in the body, so a picture that reuses page.body, as hintPicture does,
 * still has its shadows. The ground comes before the parts, or it would cover them.
 */
export const bareScreen = (...parts: string[]): Picture => ({
  ...screen,
  body:
    looks +
    box({ ...screen, x: 0, y: 0, radius: 0 }, `fill="${ground}"`) +
    parts.join(""),
});

/** Back, the screen's title, search and scanner. */
export function titleBar(title: string): string {
  // The bar takes the top 86 of the screen and is just a string, to be passed as one of the parts;
  // placed after the content, it covers what reaches under it. The title is centred at 195, half
  // of 390, whatever its length.
  const { white, navy } = colours;
  const header = pictures["screen/Common"];
  return (
    `<rect width="${screen.width}" height="86" fill="${navy}"/>` +
    at(17, 52, icon("caret-left", white, 15, "bold")) +
    text(34, 65, "返回", { size: 16, colour: white, weight: 400 }) +
    text(195, 66, title, { size: 18, colour: white, anchor: "middle" }) +
    at(311, 47, header.navigation_icon_search) +
    at(345, 47, header.navigation_icon_scanning)
  );
}
