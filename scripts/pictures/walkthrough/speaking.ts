/*
 * Draws the screens that a walkthrough of sentences and dialogues shows, and pairs each with the
 * spot to point at. Small helpers such as card, sentence and bubble return SVG markup as strings;
 * bareScreen joins them into whole pages, built once when the module loads, so a helper must stand
 * above the first page that calls it. The two exported lists are the result. Spots are plain
 * numbers, worked out from the coordinates of the drawings, so whoever moves a drawing must move
 * its spot too.
 */
import { at, centred, colours, disc, icon, text, type Picture } from "../picture";
import { pictures } from "../table";
import { dark } from "./area";
import type { Hint } from "./hint";
import { box, bareScreen, line, raised, titleBar, type Box } from "./sketch";

/** The way of a conversation book from its chapters to the learner's own voice. */

const { white, navy, silver } = colours;
const cover = "#5E628F";

const speaker = pictures["screen/ExamArea"]["type2-speaker"];
const heart = pictures["screen/Common"].kiv_icon_like_outline;

/** The speaker's picture is drawn for a larger button. */
const speakerAt = (x: number, y: number, width: number) =>
  `<g transform="translate(${x} ${y}) scale(${width / speaker.width})">${speaker.body}</g>`;

/**
 * The radius stands after the spread, so a card has corners of 12 whatever its place says.
 */
const card = (place: Box) => box({ ...place, radius: 12 }, `fill="${white}"`);

/**
 * Cards are 88 high and start 110 apart, which leaves 22 between them: the first begins at 106,
 * the third at 326.
 */
const chapters = (...titles: string[]) =>
  bareScreen(
    titleBar("商品總覽"),
    ...titles.map((title, index) => {
      const y = 106 + index * 110;
      return (
        raised({ x: 20, y, width: 350, height: 88, radius: 8 }) +
        text(34, y + 52, `0${index + 1}`, { size: 20, colour: navy }) +
        text(74, y + 34, title, { size: 18, colour: navy }) +
        box({ x: 74, y: y + 46, width: 280, height: 1, radius: 0 }, `fill="${silver}"`) +
        text(74, y + 69, "Unit 01-02", { size: 13, colour: silver, weight: 400 })
      );
    }),
  );

/** Above a list: what it shows, and the way to practise it. */
const listHeader = (practice: string) =>
  raised({ x: 24, y: 96, width: 96, height: 40, radius: 20 }) +
  text(72, 122, "中 / 英", { size: 16, colour: navy, anchor: "middle" }) +
  raised({ x: 270, y: 96, width: 96, height: 40, radius: 20 }) +
  text(318, 122, practice, { size: 16, colour: navy, anchor: "middle" });

/**
 * All parts hang on y, the card's top edge. The callers step by 134: 122 for the card and 12 for
 * the gap.
 */
const sentence = (y: number, words: string, meaning: string) =>
  card({ x: 20, y, width: 350, height: 122, radius: 12 }) +
  at(34, y + 16, heart) +
  text(70, y + 34, words, { size: 20, colour: navy, weight: 400 }) +
  text(70, y + 64, meaning, { size: 18, colour: dark, weight: 400 }) +
  speakerAt(70, y + 80, 28) +
  at(326, y + 79, icon("plus", silver, 28));

/**
 * Everything centres on y 804. The play icon is 22 wide, so it starts at 184 to sit in the middle
 * of the circle at 195; the two skip icons centre on 140 and 250, 55 to either side.
 */
const player =
  box({ x: 0, y: 764, width: 390, height: 80, radius: 0 }, `fill="${navy}"`) +
  `<circle cx="195" cy="804" r="24" fill="none" stroke="${white}" stroke-width="1.5"/>` +
  at(184, 793, icon("play", white, 22, "fill")) +
  at(130, 794, icon("skip-back", white, 20, "fill")) +
  at(240, 794, icon("skip-forward", white, 20, "fill"));

/**
 * Six hints share this one page and differ only in their spots.
 */
const sentenceList = bareScreen(
  titleBar("短句列表"),
  listHeader("短句練習"),
  sentence(152, "Welcome! Come on in.", "歡迎！快進來。"),
  sentence(286, "Long time no see!", "好久不見！"),
  sentence(420, "See you tomorrow.", "明天見！"),
  sentence(554, "Take care!", "保重！"),
  player,
);

/**
 * 65 is the width of the raised button in the controls, which is drawn at the same corner.
 */
const microphone: Picture = centred(icon("microphone", navy, 45, "fill"), 65);

/** At the foot of a practice. */
const controls =
  raised({ x: 162.5, y: 761, width: 65, height: 65, radius: 32.5 }) +
  at(162.5, 761, microphone) +
  box({ x: 277, y: 770, width: 96, height: 46, radius: 8 }, `fill="${navy}"`) +
  text(325, 799, "繼續", { size: 16, colour: white, anchor: "middle" });

/**
 * The bar at the top is filled to 98 of 390, about a quarter. Below, the disc of 30 at (180, 705)
 * centres on (195, 720), right on the thin line, and the play icon of 14 shares that centre.
 */
const practice = bareScreen(
  titleBar("練習"),
  box({ x: 0, y: 86, width: 390, height: 12, radius: 2 }, `fill="${silver}"`),
  box({ x: 0, y: 86, width: 98, height: 12, radius: 2 }, `fill="${navy}"`),
  line(218, 126, 150),
  speakerAt(167.5, 174, 55),
  text(195, 430, "Welcome! Come on in.", { size: 28, colour: navy, anchor: "middle" }),
  text(195, 470, "歡迎！快進來。", { size: 18, colour: dark, anchor: "middle" }),
  box({ x: 0, y: 720, width: 390, height: 1, radius: 0 }, `fill="${silver}"`),
  at(180, 705, { width: 30, height: 30, body: disc(30, navy) }),
  at(188, 713, icon("play", white, 14, "fill")),
  controls,
);

/**
 * Here y is the top of the speaker's disc; the bubble itself begins 18 lower.
 */
type Line = { y: number; words: string; isMine?: boolean; isCovered?: boolean };

/**
 * The learner's own lines have the disc on the right and the others on the left. A covered line
 * shows the crossed-out eye in place of its words, which are then not drawn at all.
 */
const bubble = ({ y, words, isMine, isCovered }: Line) => {
  // Both sides leave 8 between disc and bubble: mine ends at 20 + 312 = 332 before the disc at
  // 340, and the other starts at 58 after a disc that ends at 50.
  const x = isMine ? 20 : 58;
  const place = { x, y: y + 18, width: 312, height: 62, radius: 12 };
  return (
    at(isMine ? 340 : 20, y, {
      width: 30,
      height: 30,
      body: disc(30, isMine ? "#F28A9C" : "#6B9CF2"),
    }) +
    box(place, `fill="${isCovered ? cover : white}"`) +
    (isCovered
      ? at(x + 143, y + 36, icon("eye-slash", white, 26))
      : text(x + 14, y + 56, words, { size: 20, colour: navy, weight: 400 })) +
    speakerAt(isMine ? 296 : 66, y + 88, 28)
  );
};

/**
 * Shared by the list and the role play, so a change here shows in both. The list adds a fourth
 * line of its own.
 */
const lines: Line[] = [
  { y: 160, words: "Do you need a hand?" },
  { y: 300, words: "Oh, yes, please.", isMine: true },
  { y: 440, words: "Which floor?" },
];

const dialogueList = bareScreen(
  titleBar("會話列表"),
  listHeader("會話練習"),
  ...lines.map(bubble),
  bubble({ y: 580, words: "The third.", isMine: true }),
  player,
);

/**
 * Without the header of the list, the lines move up by 50, so the first stands at 110. Lines
 * without isMine count as the other speaker's and are covered; only "Oh, yes, please." stays
 * readable.
 */
const rolePlay = bareScreen(
  titleBar("會話列表"),
  ...lines.map((each) => bubble({ ...each, y: each.y - 50, isCovered: !each.isMine })),
  controls,
);

/**
 * The spots leave a margin of about 8 around what they mark: the first chapter's card at (20,
 * 106), 350 by 88, gives (12, 98), 366 by 104.
 */
const firstChapter = { x: 12, y: 98, width: 366, height: 104, radius: 14 };
const leftButton = { x: 16, y: 88, width: 112, height: 56, radius: 28 };
const rightButton = { x: 262, y: 88, width: 112, height: 56, radius: 28 };
const recordButton = { x: 154, y: 753, width: 81, height: 81, radius: 40.5 };

/**
 * The order is the order of the steps, so pages come back: the last hint returns to the sentence
 * list for its practice button, after the two on the practice page.
 */
export const sentenceHints: Hint[] = [
  { page: chapters("認識新朋友", "聊聊生活", "約吃飯"), spot: firstChapter },
  { page: sentenceList, spot: leftButton },
  { page: sentenceList, spot: { x: 62, y: 224, width: 44, height: 44, radius: 22 } },
  { page: sentenceList, spot: { x: 318, y: 223, width: 44, height: 44, radius: 22 } },
  { page: sentenceList, spot: { x: 23, y: 157, width: 44, height: 44, radius: 22 } },
  { page: sentenceList, spot: { x: 12, y: 144, width: 366, height: 138, radius: 16 } },
  { page: practice, spot: { x: 157, y: 162, width: 76, height: 76, radius: 38 } },
  { page: practice, spot: recordButton },
  { page: sentenceList, spot: rightButton },
];

/**
 * The second spot is the speaker under the first line: it is drawn at (66, 160 + 88), and 8 less
 * on both axes gives (58, 240).
 */
export const dialogueHints: Hint[] = [
  { page: chapters("新鄰居", "一起吃晚飯"), spot: firstChapter },
  { page: dialogueList, spot: { x: 58, y: 240, width: 44, height: 44, radius: 22 } },
  { page: dialogueList, spot: rightButton },
  { page: rolePlay, spot: recordButton },
];
