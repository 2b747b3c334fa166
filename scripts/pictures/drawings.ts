/*
 * Composes the app's own pictures from icons, figures, text and hand-written SVG paths. Fixed
 * pictures are built once when the module loads, while those that vary by text, colour or size are
 * functions. Both give a Picture, a box in points with its markup, which the table of pictures
 * names and the drawing script turns into PNG files. Parts are painted in the order they are
 * listed, so grounds come first. An id inside the markup has to be unique within the finished SVG,
 * because url(#...) finds its target by that name.
 */
import { wave } from "./brand";
import {
  centred,
  colours,
  disc,
  figure,
  icon,
  layers,
  mirrored,
  text,
  type Picture,
} from "./picture";

/** The parrot repeats what it hears. It stands on the upper edge of cards. */
const parrot = (size: number) => figure("parrot", size);

/**
 * Paints nothing by itself: a shape takes the gradient up with fill="url(#id)". It runs from the
 * upper left corner of that shape to the lower right one.
 */
const shade = (id: string, from: string, to: string) =>
  `<defs><linearGradient id="${id}" x1="0" y1="0" x2="1" y2="1">` +
  `<stop offset="0" stop-color="${from}"/><stop offset="1" stop-color="${to}"/>` +
  `</linearGradient></defs>`;

type Face = {
  title: string;
  /**
   * Also the source of the ids in the button's SVG, see face.
   */
  english: string;
  ink: string;
  /**
   * The first colour is at the upper left, the second at the lower right.
   */
  ground: [from: string, to: string];
  /**
   * Placed by its lower right corner, so its size decides how far it reaches towards the two lines
   * of text.
   */
  picture: Picture;
};

/** A whole button of the home page: nothing but this picture tells where it leads. */
export function face({ title, english, ink, ground, picture }: Face): Picture {
  // Names the gradient, and with "-edge" the clip path. A space would break the reference, so "KIV
  // Audio" gives "face-KIV-Audio"; replace with a string changes one space, the first.
  const id = `face-${english.replace(" ", "-")}`;
  // The wave is an open line along the top. Going down to 144, back to 0 and closing makes it an
  // area that can be filled.
  const sea = `${wave(0, 112, 164, 3, 7)}V144H0Z`;
  // Ground and sea are clipped to the rounded corners; text and picture lie above them, unclipped.
  // The picture ends 9 points from the right edge and 7 from the lower one: a figure of 80 goes to
  // x 75, y 57.
  return layers(
    164,
    144,
    shade(id, ...ground),
    `<clipPath id="${id}-edge"><rect width="164" height="144" rx="8"/></clipPath>`,
    `<g clip-path="url(#${id}-edge)"><rect width="164" height="144" fill="url(#${id})"/>`,
    `<path d="${sea}" fill="${colours.white}" fill-opacity=".38"/></g>`,
    text(14, 33, title, { size: 20, colour: ink }),
    text(14, 50, english, { size: 11.5, colour: ink, weight: 400 }),
    { picture, x: 155 - picture.width, y: 137 - picture.height },
  );
}

/** A dialog's picture: one figure before a pale disc, with ripples. */
export function scene(name: string, ground: string, small?: string): Picture {
  // The figure of 106 starts at x 37, so its middle is at 90, like the disc's. The small one comes
  // last and overlaps it at the upper right. Without a small one the empty string adds nothing to
  // the markup.
  return layers(
    180,
    180,
    `<circle cx="90" cy="92" r="74" fill="${ground}"/>`,
    `<g fill="none" stroke="${colours.white}" stroke-width="5" stroke-linecap="round" stroke-opacity=".75">`,
    `<path d="${wave(32, 132, 116, 4, 5)}"/><path d="${wave(46, 146, 88, 3, 5)}"/></g>`,
    { picture: figure(name, 106), x: 37, y: 34 },
    small ? { picture: figure(small, 46), x: 120, y: 44 } : "",
  );
}

export const dailyWord = layers(62, 60, { picture: parrot(60), x: 2, y: 0 });

export const wordFigure = layers(
  84,
  40,
  { picture: figure("input-latin-letters", 34), x: 4, y: 4 },
  { picture: parrot(40), x: 42, y: 0.5 },
);

/**
 * The figures overlap, and a later one covers an earlier one: the memo starts at 30 where the
 * bullseye ends at 36, and the parrot at 64 where the memo ends at 72.
 */
export const examFigure = layers(
  113,
  53.5,
  { picture: figure("bullseye", 36), x: 0, y: 16 },
  { picture: figure("memo", 42), x: 30, y: 10 },
  { picture: parrot(50), x: 64, y: 3 },
);

/**
 * One parrot is mirrored, so the two look in opposite directions, with 8 points between their
 * boxes.
 */
export const conversationFigure = layers(
  88,
  40,
  { picture: mirrored(parrot(40)), x: 0, y: 0 },
  { picture: parrot(40), x: 48, y: 0 },
);

/** Question and answer. */
export const conversation: Picture = {
  width: 84,
  height: 72,
  body:
    `<path d="M34 2H70A12 12 0 0 1 82 14V30A12 12 0 0 1 70 42H69V51L58 42H34A12 12 0 0 1 22 30V14A12 12 0 0 1 34 2Z" fill="#D9364F"/>` +
    `<path d="M14 22H52A12 12 0 0 1 64 34V49A12 12 0 0 1 52 61H27L15 71V61H14A12 12 0 0 1 2 49V34A12 12 0 0 1 14 22Z" fill="${colours.white}"/>` +
    `<g fill="none" stroke="#D9364F" stroke-width="4.5" stroke-linecap="round">` +
    `<path d="${wave(15, 36, 36, 2, 3)}"/><path d="${wave(15, 48, 24, 2, 2.5)}"/></g>`,
};

/** A white edge, for figures on a ground of their own colour. */
const cutOut = ({ width, height, body }: Picture): Picture => ({
  width,
  height,
  body:
    `<filter id="edge" filterUnits="userSpaceOnUse" x="0" y="0" width="${width}" height="${height}">` +
    `<feMorphology in="SourceAlpha" operator="dilate" radius="1.6"/>` +
    `<feGaussianBlur stdDeviation=".5"/>` +
    `<feComponentTransfer result="shape"><feFuncA type="linear" slope="4" intercept="-1"/></feComponentTransfer>` +
    `<feFlood flood-color="#fff"/><feComposite in2="shape" operator="in" result="rim"/>` +
    `<feMerge><feMergeNode in="rim"/><feMergeNode in="SourceGraphic"/></feMerge></filter>` +
    `<g filter="url(#edge)">${body}</g>`,
});

export const announcer = cutOut(
  layers(50, 46, { picture: figure("megaphone", 42), x: 4, y: 2 }),
);

/** Two lines of two characters are written over its middle. */
export const bubble: Picture = {
  width: 52,
  height: 42,
  body:
    `<path d="M17 1.5H35a15.5 15.5 0 0 1 15.5 15.5V25a15.5 15.5 0 0 1-15.5 15.5H17` +
    `c-3 0-5-.5-7-1.5L1.5 41 4.5 33.5C2.5 31 1.5 28 1.5 25V17A15.5 15.5 0 0 1 17 1.5Z" ` +
    `fill="${colours.white}" stroke="${colours.red}" stroke-width="1.5" stroke-linejoin="round"/>`,
};

/** The head of a topic's label: one colour, cut through by the waves. */
export const flag: Picture = {
  width: 37,
  height: 50,
  body:
    `<mask id="cut"><rect width="37" height="50" fill="#fff"/>` +
    `<g fill="none" stroke="#000" stroke-width="3.5" stroke-linecap="round">` +
    `<path d="${wave(8, 17, 19, 2, 2.5)}"/><path d="${wave(8, 26, 19, 2, 2.5)}"/>` +
    `<path d="${wave(8, 35, 19, 2, 2.5)}"/></g></mask>` +
    `<path mask="url(#cut)" d="M6 0H33q-4 12.5 0 25t0 25H6a6 6 0 0 1-6-6V6a6 6 0 0 1 6-6Z"/>`,
};

/** White, and still to be seen on a pale banner. */
export const headerIcon = (name: string): Picture => {
  const { width, height, body } = icon(name, colours.white, 26, "bold");
  // The filter element paints nothing until the group refers to it by its id.
  const shadow =
    `<filter id="shadow"><feDropShadow dx="0" dy=".5" stdDeviation="1" ` +
    `flood-color="#000" flood-opacity=".5"/></filter>`;
  return { width, height, body: `${shadow}<g filter="url(#shadow)">${body}</g>` };
};

/** Lies over book covers, so a white border sets it off. */
export const heartOnCover = layers(
  22,
  22,
  { picture: icon("heart", colours.red, 22, "fill"), x: 0, y: 0 },
  { picture: icon("heart", colours.white, 22, "bold"), x: 0, y: 0 },
);

/**
 * The dark disc and the ring are the ground, which centred puts beneath the icon. The ring's outer
 * edge is at 18.5 + 1 = 19.5, just inside the box's radius of 20.
 */
export const playMark = centred(
  icon("play", colours.white, 20, "fill"),
  40,
  40,
  disc(40, "#000000", 0.45) +
    `<circle cx="20" cy="20" r="18.5" fill="none" stroke="${colours.white}" stroke-width="2"/>`,
);

/**
 * The cross keeps its share of the disc at each size: 12 of 20 points with a margin of 4, or 18 of
 * 30 with a margin of 6.
 */
export const closeMark = (size: number) =>
  centred(
    icon("x", colours.white, size * 0.6, "bold"),
    size,
    size,
    disc(size, "#000000", 0.5),
  );

/** Ten seconds back or forward. */
export const jump = (name: string): Picture =>
  layers(
    60,
    60,
    { picture: icon(name, colours.white, 48), x: 6, y: 6 },
    text(30, 35, "10", { size: 13, colour: colours.white, anchor: "middle" }),
  );

/** How often each line of a playlist is played. */
export const loops = (times: number): Picture =>
  layers(
    60,
    80,
    { picture: icon("repeat", colours.grey, 34), x: 13, y: 23 },
    text(30, 44.3, String(times), { size: 12, colour: colours.grey, anchor: "middle" }),
  );

/**
 * The rate is a string so that "1.0" keeps its zero; the number 1.0 would be written as "1x".
 */
export const speed = (rate: string): Picture =>
  layers(
    26,
    26,
    text(13, 17, `${rate}x`, { size: 11.5, colour: colours.teal, anchor: "middle" }),
  );

/** What a round button shows that plays a question's sound. */
export const soundButton = (colour: string, width: number, height = width): Picture =>
  centred(
    centred(
      icon("speaker-high", colours.white, height * 0.56, "fill"),
      height,
      height,
      `<circle cx="${height / 2}" cy="${height / 2}" r="${height * 0.47}" fill="${colour}"/>`,
    ),
    width,
    height,
  );

/** The skills of a word as a chart with six corners. */
export function radar(colour: string, size: number): Picture {
  // Turns six distances from the middle into the points of a polygon, in a box of 100 by 100
  // around 50,50. The order is clockwise from the top.
  const corners = (reach: number[]) =>
    reach
      .map((r, i) => {
        // Steps of 60 degrees, less 90 so that the first corner points up. A reach of 42 gives
        // 50.0,8.0 for corner 0 and 86.4,29.0 for corner 1.
        const angle = (i * Math.PI) / 3 - Math.PI / 2;
        return `${(50 + r * Math.cos(angle)).toFixed(1)},${(50 + r * Math.sin(angle)).toFixed(1)}`;
      })
      .join(" ");
  // The stroke is scaled along with the shape: 6 becomes 1.56 at size 26 and 4.32 at size 72. The
  // outer corners reach 42 + 3 = 45 from the middle, so they stay within the box.
  return {
    width: size,
    height: size,
    body:
      `<g transform="scale(${size / 100})" fill="none" stroke="${colour}" stroke-width="6" stroke-linejoin="round">` +
      `<polygon points="${corners([42, 42, 42, 42, 42, 42])}"/>` +
      `<polygon points="${corners([30, 15, 28, 18, 31, 20])}" fill="${colour}" fill-opacity=".45"/></g>`,
  };
}

/**
 * Four corner brackets with nothing between them, so what lies behind stays visible. The line runs
 * 3 points inside the edge, half its breadth of 6, so that it isn't cut off.
 */
export const scannerFrame: Picture = {
  width: 270,
  height: 270,
  body:
    `<path d="M3 51V19A16 16 0 0 1 19 3H51M219 3h32a16 16 0 0 1 16 16V51M267 219v32` +
    `a16 16 0 0 1-16 16H219M51 267H19A16 16 0 0 1 3 251V219" fill="none" ` +
    `stroke="${colours.white}" stroke-width="6" stroke-linecap="round"/>`,
};

/** Parts of an exam, joined: the heading of a result's analysis. */
export const linkedNodes: Picture = {
  width: 76,
  height: 36,
  body:
    `<path d="M10 26L28 12 48 25 66 9" fill="none" stroke="${colours.sky}" stroke-width="4"/>` +
    [10, 26, 28, 12, 48, 25, 66, 9]
      .reduce<number[][]>(
        (all, n, i, list) => (i % 2 ? all : [...all, [n, list[i + 1]]]),
        [],
      )
      .map(([x, y]) => `<circle cx="${x}" cy="${y}" r="7" fill="${colours.blue}"/>`)
      .join(""),
};

export const smallChevron: Picture = {
  width: 12,
  height: 7,
  body:
    `<path d="M1.5 1.5L6 5.5 10.5 1.5" fill="none" stroke="${colours.white}" ` +
    `stroke-width="1.8" stroke-linecap="round" stroke-linejoin="round"/>`,
};

/**
 * The id given to shade and the one in url(#member) must stay the same, or the ground loses its
 * gradient.
 */
export const member = layers(
  66,
  66,
  shade("member", "#F6D9DC", "#E9A9B0"),
  `<rect width="66" height="66" fill="url(#member)"/>`,
  { picture: icon("user", colours.white, 50, "fill"), x: 8, y: 8 },
);

/** The letter in its maker's four colours. */
export const google: Picture = (() => {
  // Black is a placeholder here. icon writes the colour into two attributes, so replaceAll swaps
  // both for white: a mask shows what is white and hides what is black.
  const { body } = icon("google-logo", "#000000", 32, "bold");
  const quarter = (points: string, colour: string) =>
    `<polygon points="${points}" fill="${colour}"/>`;
  // Blue fills the whole box, and the other three colours are laid over it, meeting at 11,16.
  // Neighbours overlap by one point on the left edge, yellow from 4 where red ends at 5 and green
  // from 27 where yellow ends at 28, so no blue shines through the seams. The mask then cuts the
  // letter out.
  return {
    width: 32,
    height: 32,
    body:
      `<mask id="letter"><g fill="#fff">${body.replaceAll("#000000", "#ffffff")}</g></mask>` +
      `<g mask="url(#letter)"><rect width="32" height="32" fill="#4285F4"/>` +
      quarter("11,16 0,5 0,0 32,0 32,4", "#EA4335") +
      quarter("11,16 0,4 0,28", "#FBBC05") +
      quarter("11,16 0,27 0,32 26,32", "#34A853") +
      `</g>`,
  };
})();
