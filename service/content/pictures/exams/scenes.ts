/*
 * Puts drawings together from rectangles, named figures and raw SVG, and stores each in `scenes`
 * while the module loads. Every picture hands `drawing` the frame and then its parts from back to
 * front, as SVG paints later elements over earlier ones. The small helpers return strings, so
 * backgrounds and furniture can be joined with + or passed as parts. `choices` builds sheets of
 * four numbered pictures in the same way.
 */
import { drawing, figure, writing, type Size } from "../drawing";

/** What listening questions are asked about. Each shows just one of the things that are said. */
export const scenes: { [name: string]: string } = {};

/**
 * The backgrounds, the mirrored chair and the grid of four repeat these numbers as literals, so a
 * new size has to be carried into them too.
 */
export const frame: Size = { width: 959, height: 614 };

const box = (
  x: number,
  y: number,
  width: number,
  height: number,
  color: string,
  round = 0,
) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${round}" fill="${color}"/>`;

const meadow = box(0, 0, 959, 614, "#bfe3f7") + box(0, 400, 959, 214, "#9ccf82");
const street = box(0, 0, 959, 614, "#cfe8f5") + box(0, 430, 959, 184, "#c9ccd1");
const room = box(0, 0, 959, 614, "#f6ead7") + box(0, 450, 959, 164, "#d8b48c");

/**
 * Pane 3 has column 1 and row 1, so it starts at x + 100 and ends at x + 176: 14 units of frame
 * remain, as on the left.
 */
const window = (x: number, y: number) =>
  box(x, y, 190, 190, "#fff", 8) +
  [0, 1, 2, 3]
    .map((pane) =>
      box(
        x + 14 + (pane % 2) * 86,
        y + 14 + Math.floor(pane / 2) * 86,
        76,
        76,
        "#a9daf5",
      ),
    )
    .join("");

/** Seen from the front, its top at `y`. */
const table = (x: number, y: number, width: number, height: number) =>
  box(x + 30, y, 24, height, "#8a5a33") +
  box(x + width - 54, y, 24, height, "#8a5a33") +
  box(x, y, width, 28, "#a8713f", 8);

scenes["office-laptop"] = drawing(
  frame,
  room,
  window(90, 80),
  figure("potted-plant", 690, 290, 200),
  table(220, 490, 520, 124),
  figure("woman-technologist", 310, 170, 340),
);

scenes["parked-bicycles"] = drawing(
  frame,
  street,
  figure("department-store", 270, 20, 430),
  ...[90, 365, 640].map((x) => figure("bicycle", x, 340, 230)),
);

// The transform turns x into 959 - x: the chair drawn from 40 to 280 reappears between 919 and 679
// as its mirror image.
scenes["table-with-cups"] = drawing(
  frame,
  room,
  window(380, 40),
  figure("chair", 40, 300, 240),
  `<g transform="translate(959 0) scale(-1 1)">${figure("chair", 40, 300, 240)}</g>`,
  table(230, 380, 500, 190),
  ...[270, 390, 610].map((x) => figure("teacup-without-handle", x, 290, 92)),
  figure("teapot", 488, 258, 126),
);

scenes.runners = drawing(
  frame,
  meadow,
  ...[30, 250, 500, 730].map((x) => figure("deciduous-tree", x, 130, 220)),
  figure("woman-running", 240, 290, 230),
  figure("man-running", 500, 300, 230),
);

/**
 * The lower row starts one book further along, so no book stands under its like: place 0 is green
 * above and blue below.
 */
const books = ["green-book", "blue-book", "orange-book", "closed-book"];
scenes.bookshelf = drawing(
  frame,
  room,
  box(110, 60, 740, 470, "#8a5a33", 10),
  ...[90, 305].map((y) => box(140, y, 680, 195, "#e9cfa8")),
  ...[125, 340].flatMap((y, row) =>
    [0, 1, 2, 3, 4, 5].map((place) =>
      figure(books[(place + row) % books.length], 130 + place * 110, y, 150),
    ),
  ),
);

scenes.sailboat = drawing(
  frame,
  box(0, 0, 959, 614, "#cdeafb"),
  figure("mountain", -50, -40, 540),
  figure("snow-capped-mountain", 440, -70, 580),
  box(0, 390, 959, 224, "#4d9fd6"),
  figure("sailboat", 330, 220, 290),
);

scenes["park-cyclist"] = drawing(
  frame,
  meadow,
  figure("sun", 760, 30, 140),
  figure("deciduous-tree", 60, 130, 270),
  figure("deciduous-tree", 650, 160, 240),
  figure("woman-biking", 330, 240, 310),
);

scenes["cat-under-table"] = drawing(
  frame,
  room,
  window(60, 60),
  figure("bouquet", 420, 120, 160),
  table(240, 270, 500, 270),
  figure("cat", 385, 355, 190),
);

scenes["leaving-home"] = drawing(
  frame,
  street,
  figure("house-with-garden", 40, 40, 470),
  figure("sun", 770, 40, 140),
  figure("man-walking-facing-right", 550, 260, 290),
);

/** Points at the one who speaks. */
const arrow = (x: number, y: number) =>
  `<path d="M${x - 24} ${y} h48 v46 h30 l-54 56 l-54 -56 h30 Z" fill="#e0483e"/>`;

// The tip of an arrow lies at x, y + 102: here 310, 132, over the middle of the woman, who spans
// 120 to 500.
scenes["giving-present"] = drawing(
  frame,
  room,
  arrow(310, 30),
  figure("woman-standing", 120, 160, 380),
  figure("wrapped-gift", 350, 300, 120),
  figure("man-standing", 450, 160, 380),
);

/** Four small pictures to choose from. */
const choices = (grounds: string, parts: string[][]) =>
  drawing(
    frame,
    box(0, 0, 959, 614, "#fff"),
    ...parts.map((figures, index) => {
      // Index 3 lands at 484, 312, and 484 + 475 = 959, 312 + 302 = 614: the cells end exactly at
      // the frame, with gaps of 9 and 10 units.
      const [x, y] = [(index % 2) * 484, Math.floor(index / 2) * 312];
      // A nested svg has its own origin, so figures are placed within 475 by 302 whatever the
      // cell. The number comes last to stay above them.
      return `<svg x="${x}" y="${y}" width="475" height="302" viewBox="0 0 475 302">
        ${box(0, 0, 475, 302, grounds, 12)}${figures.join("")}
        <circle cx="42" cy="42" r="30" fill="#0b427a"/>
        ${writing(42, 57, [String(index + 1)], { size: 42, align: "middle" })}</svg>`;
    }),
  );

scenes.presents = choices(
  "#f6ead7",
  ["open-book", "bouquet", "womans-hat", "handbag"].map((present) => [
    figure("man-standing", 50, 60, 200),
    figure(present, 190, 130, 95),
    figure("woman-standing", 225, 60, 200),
  ]),
);

scenes.transport = choices(
  "#cfe8f5",
  ["taxi", "train", "bus", "ferry"].map((vehicle) => [
    figure("woman-standing", 30, 70, 190),
    figure(vehicle, 200, 45, 235),
  ]),
);
