/*
 * Builds the parts of the page as lists of frames, each frame a full picture with its own ground.
 * A still part has one frame, a moving one has twenty, drawn by a function of an angle. The
 * drawing script writes a part as PNG or GIF by the number of its frames and numbers the files by
 * the order of the exported list. For a loop without a jump, whatever depends on the angle has to
 * return to its start after a full turn.
 */
import { mark, wave } from "./brand";
import { at, colours, figure, layers, text, type Picture } from "./picture";

/**
 * The seven pictures of one long page, which tells without a word of explanation how a language is
 * learnt. All are 400 wide. Those with several frames move, and end as they began.
 */
type Part = { height: number; frames: Picture[] };

const width = 400;
const { white, navy, blue, sky, red } = colours;

/**
 * Takes the same parts as layers: index 2 of its parameters is the type of one element of the rest
 * parameter.
 */
const still = (height: number, ...parts: Parameters<typeof layers>[2][]): Part => ({
  height,
  frames: [layers(width, height, ...parts)],
});

/** Draws a frame for each twentieth of a full turn. */
const moving = (height: number, draw: (turn: number) => string): Part => ({
  height,
  frames: [...Array(20).keys()].map((frame) => ({
    width,
    height,
    body: draw((frame / 20) * 2 * Math.PI),
  })),
});

/**
 * Covers the whole picture, so it has to come before all else.
 */
const ground = (height: number, colour: string) =>
  `<rect width="${width}" height="${height}" fill="${colour}"/>`;

/**
 * The wave starts 200 left of the picture and is 800 long, twice the width. That leaves no gap at
 * either side for a shift from -200 to 200: with 100 it runs from -100 to 700. The area below it
 * is filled down to y + depth.
 */
const sea = (y: number, depth: number, colour: string, shift = 0) =>
  `<path fill="${colour}" d="${wave(shift - 200, y, 800, 8, 9)}V${y + depth}H${shift - 200}Z"/>`;

const greetings: [words: string, figure: string, colour: string][] = [
  ["Hello!", "teacup-without-handle", "#0F4582"],
  ["こんにちは", "mount-fuji", "#C8324A"],
  ["안녕하세요", "steaming-bowl", "#25807A"],
  ["¡Hola!", "taco", "#D9822B"],
  ["Bonjour !", "croissant", "#5868B8"],
  ["Guten Tag!", "pretzel", "#8A5A3C"],
  ["สวัสดี", "elephant", "#2E8B57"],
  ["Xin chào!", "lotus", "#C2477F"],
  ["你好！", "red-paper-lantern", "#B3261E"],
  ["Привет!", "nesting-dolls", "#3C4C9A"],
];

/** One shore below the other, each in a language of its own. */
function shores(height: number): Part {
  // With a height of 1862.5 and ten greetings a band is 186.25 high.
  const band = height / greetings.length;
  // Each sea reaches down to the end of the page, and the next shore is painted over it. So the
  // colour above a wave's crest is that of the shore before it, without a gap.
  const shore = ([words, name, colour]: (typeof greetings)[number], index: number) => {
    const y = band * index;
    const isLeft = index % 2 === 0;
    return (
      sea(y, height - y, colour, isLeft ? 0 : 100) +
      at(isLeft ? 36 : 248, y + 40, figure(name, 116)) +
      text(isLeft ? 270 : 130, y + 112, words, {
        size: 32,
        colour: white,
        anchor: "middle",
      })
    );
  };
  // The ground has the first shore's colour, which fills the strip above the first wave.
  return still(height, ground(height, greetings[0][2]), greetings.map(shore).join(""));
}

/**
 * The far sea shifts by -100 to 100 and the near one by 150 to 50, so they slide in opposite
 * directions and stay within the range that sea can cover. The boat is painted between them: the
 * near sea hides its foot while it rises, sinks and tilts by 6 degrees.
 */
const boat = (height: number) =>
  moving(
    height,
    (turn) =>
      ground(height, "#DCEBF3") +
      `<circle cx="318" cy="70" r="34" fill="#FFD166"/>` +
      sea(170, 120, "#8FB8D0", 100 * Math.sin(turn)) +
      `<g transform="rotate(${6 * Math.sin(turn)} 200 200)">` +
      `${at(130, 70 + 6 * Math.cos(turn), figure("sailboat", 140))}</g>` +
      sea(184, 110, blue, 100 - 50 * Math.sin(turn)),
  );

/**
 * Upper left corners of discs 130 wide. Their middles, 65 further on, are the points that the
 * dotted path in skills passes through: 105,95, then 295,215, then 105,335, then 295,455. Move a
 * step and the path has to move too.
 */
const steps: [figure: string, x: number, y: number][] = [
  ["ear", 40, 30],
  ["speaking-head", 230, 150],
  ["open-book", 40, 270],
  ["pencil", 230, 390],
];

/** Hear it, say it, read it, write it. */
const skills = (height: number) =>
  still(
    height,
    ground(height, white),
    `<path d="M105 95C330 95 330 215 295 215S70 215 105 335S330 335 295 455" fill="none"
      stroke="${sky}" stroke-width="8" stroke-dasharray="2 18" stroke-linecap="round"/>`,
    ...steps.map(
      ([name, x, y]) =>
        `<circle cx="${x + 65}" cy="${y + 65}" r="65" fill="${sky}"/>` +
        at(x + 20, y + 20, figure(name, 90)),
    ),
  );

/** A card that turns: the thing on one side, its word on the other. */
const card = (height: number) =>
  moving(height, (turn) => {
    // The cosine serves twice: its sign picks the side that shows, its size is the card's apparent
    // breadth. Frame 2 gives 0.81 with the figure, frame 6 gives -0.31 with the word.
    const breadth = Math.cos(turn);
    const face =
      breadth > 0
        ? at(-60, -60, figure("water-wave", 120))
        : text(0, 36, "波", { size: 100, colour: blue, anchor: "middle" });
    // The group's origin is the card's middle, so it narrows towards its own axis. Math.abs keeps
    // the word from being mirrored, and 0.02 keeps a card seen edge-on from vanishing.
    return (
      ground(height, navy) +
      `<g transform="translate(200 150) scale(${Math.max(Math.abs(breadth), 0.02)} 1)">` +
      `<rect x="-90" y="-115" width="180" height="230" rx="20" fill="${white}"/>${face}</g>`
    );
  });

/** What is repeated is forgotten more slowly each time. */
function memory(height: number): Part {
  const floor = height - 60;
  const reviews = [40, 100, 185, 300].map((x, index, all) => {
    // A curve ends where the next review begins; the last one runs on to 372.
    const end = all[index + 1] ?? 372;
    // How far memory sinks before the next review: 130, 98, 66, then 34. As y grows downwards, the
    // curves end at 230, 198, 166 and 134, higher each time.
    const left = 130 - 32 * index;
    return (
      `<path d="M${x} 90C${x + 12} ${90 + left} ${end - 20} ${90 + left} ${end} ${100 + left}"
        fill="none" stroke="${blue}" stroke-width="7" stroke-linecap="round"/>` +
      `<path d="M${x} 90V${floor}" stroke="${sky}" stroke-width="3" stroke-dasharray="4 8"/>` +
      at(x - 17, 52, figure("check-mark-button", 34))
    );
  });
  return still(
    height,
    ground(height, "#F4F4F4"),
    `<path d="M28 40V${floor}H376" fill="none" stroke="${navy}" stroke-width="5"
      stroke-linecap="round" stroke-linejoin="round"/>`,
    ...reviews,
  );
}

/** The parrot repeats what it hears. */
const voice = (height: number) =>
  moving(height, (turn) => {
    const bars = [...Array(14).keys()].map((bar) => {
      // Between 24 and 70 high. Half the turn suffices because Math.abs makes the sine repeat
      // after half a circle, so the bars end as they began. The offset of 0.9 for each bar makes
      // the swell run along the row.
      const size = 24 + 46 * Math.abs(Math.sin(turn / 2 + bar * 0.9));
      return `<rect x="${136 + bar * 17}" y="${height / 2 - size / 2}" width="9" height="${size}"
        rx="4.5" fill="${white}"/>`;
    });
    return ground(height, red) + at(24, 26, figure("parrot", 96)) + bars.join("");
  });

/**
 * Painted from far to near. Each sea hides the foot of what stands before it in the list: the
 * island ends at 460 behind the sea at 440, the boat at 520 behind the one at 510.
 */
const home = (height: number) =>
  still(
    height,
    ground(height, "#F7C59F"),
    `<circle cx="200" cy="330" r="120" fill="#FFE8C2"/>`,
    { picture: mark(red, 150), x: 125, y: 70 },
    text(208, 300, "言波", { size: 60, colour: red, anchor: "middle", spacing: 14 }),
    sea(370, 260, "#5B8DB0", 40),
    { picture: figure("desert-island", 130), x: 230, y: 330 },
    sea(440, 200, blue, 0),
    { picture: figure("sailboat", 100), x: 60, y: 420 },
    sea(510, 120, navy, 70),
  );

/**
 * The order gives the file numbers. Heights are halves of pixel counts because the frames are
 * drawn at twice their size: 3725 / 2 points become 3725 pixels.
 */
export const journey: Part[] = [
  shores(3725 / 2),
  boat(572 / 2),
  skills(1116 / 2),
  card(600 / 2),
  memory(811 / 2),
  voice(299 / 2),
  home(1224 / 2),
];
