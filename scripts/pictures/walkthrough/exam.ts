/*
 * Sketches the mock exam area and the page where an exam is set up, and lists the hints for both.
 * The screens come from areaHome with one shared area, and the set-up page is the same frame with
 * entry 3 open and a form as its content. There are two lists of hints: examHints moves between
 * several pages, while startExamHints stays on one and goes down its form. Spots are written by
 * hand next to the drawings, so the two have to be changed together.
 */
import { at, centred, colours, disc, icon, text } from "../picture";
import { pictures } from "../table";
import {
  areaHome,
  book,
  dark,
  heading,
  menuSpot,
  ranking,
  record,
  type Area,
} from "./area";
import type { Hint } from "./hint";
import { box, line, raised } from "./sketch";

const { white, navy, blue } = colours;
const grey = "#DADADA";

const word = pictures["screen/Word"];
const exam = pictures["screen/Exam"];

const area: Area = {
  title: "模擬測驗",
  banner: {
    greeting: "Ready? Set. Go!",
    figure: "stopwatch",
    ground: ["#2B57A5", "#6B9CF2"],
  },
  menu: [
    { picture: word.word_icon_new, label: "最新上架" },
    { picture: word.word_icon_hot, label: "熱門排行" },
    { picture: word.word_icon_country, label: "選擇測驗" },
    { picture: exam.test_icon_test, label: "開始測驗" },
    { picture: word.word_icon_cloud, label: "我的雲端" },
  ],
};

/**
 * The bar inside keeps 24 free at both ends and 11 above and below its height of 8, which centres
 * it. A width of 104 gives a bar of 56; one of 48 or less would leave nothing to draw.
 */
const pill = (x: number, y: number, width: number) =>
  box({ x, y, width, height: 30, radius: 15 }, `fill="${blue}"`) +
  line(x + 24, y + 11, width - 48, white);

const newArrivals = areaHome(
  area,
  0,
  raised({ x: 16, y: 338, width: 358, height: 132, radius: 8 }),
  at(236, 312, exam.daily_figure),
  text(30, 366, "每日一題", { size: 16, colour: dark }),
  line(100, 357, 90, navy),
  line(30, 386, 300),
  line(30, 404, 210),
  pill(143, 426, 104),
  heading(512, "最新上架"),
  book(0, 536, "XEN01", "多益模擬試題：聽力與閱讀"),
  book(1, 536, "XJA01", "日檢 N5 模擬試題"),
);

const topRanking = areaHome(
  area,
  1,
  ranking(
    ["XEN01", "多益模擬試題：聽力與閱讀"],
    ["XJA01", "日檢 N5 模擬試題"],
    ["XKO01", ""],
    ["XEN02", ""],
  ),
);

/**
 * Records are 120 apart and 102 high, so 18 remains between them for the edge of a hint's spot.
 */
const learningRecords = areaHome(
  area,
  0,
  book(0, 130, "XEN02", "英檢初級模擬試題"),
  book(1, 130, "XKO01", "韓檢 TOPIK I 模擬試題"),
  heading(402, "學習紀錄"),
  record(428, "XEN01", "多益模擬試題：聽力與閱讀", "2026-3-9, 第二回"),
  record(548, "XJA01", "日檢 N5 模擬試題", "2026-3-8, 第一回"),
);

/**
 * The index ties the first five pages to the menu buttons, as menuSpot counts them. The sixth spot
 * starts at 304 to take in the figure, which is placed at 312 and stands out above its card at
 * 338. The last runs from 420 to 538 around the record at 428 to 530 and stays clear of the next
 * at 548.
 */
export const examHints: Hint[] = [
  ...[newArrivals, topRanking, newArrivals, newArrivals, newArrivals].map(
    (page, index) => ({ page, spot: menuSpot(index) }),
  ),
  { page: newArrivals, spot: { x: 8, y: 304, width: 374, height: 174, radius: 16 } },
  { page: learningRecords, spot: { x: 8, y: 420, width: 374, height: 118, radius: 16 } },
];

// The page where a mock exam is set up.

const title = (y: number, words: string) =>
  text(20, y, words, { size: 18, colour: navy });

const tick = icon("check", white, 16, "bold");

/**
 * The box is grey and empty unless ticked. The tick is centred in a square of 27, the size of the
 * box, so the two numbers have to change together.
 */
const checkbox = (x: number, y: number, words: string, isTicked = false) =>
  box({ x, y, width: 27, height: 27, radius: 4 }, `fill="${isTicked ? blue : grey}"`) +
  (isTicked ? at(x, y, centred(tick, 27)) : "") +
  text(x + 36, y + 19, words, { size: 15, colour: dark, weight: 400 });

/**
 * The form starts below 290, where the strip of areaHome ends. The rounds are joined as steps: the
 * disc is 23 high from 444 and ends at 467, where the bar begins; the bar ends at 500, which is
 * the outer edge of the ring, 511.5 - 10.5 less half its stroke. All three share the middle x of
 * 31.5.
 */
const startPage = areaHome(
  area,
  3,
  title(326, "選擇測驗"),
  box({ x: 20, y: 340, width: 350, height: 48, radius: 8 }, `fill="${white}"`),
  text(36, 370, "多益模擬試題：聽力與閱讀", { size: 16, colour: dark, weight: 400 }),
  at(336, 356, icon("caret-down", blue, 18)),
  title(426, "選擇回數"),
  at(20, 444, centred(icon("check", white, 14, "bold"), 23, 23, disc(23, grey))),
  box({ x: 30.5, y: 467, width: 2, height: 33, radius: 0 }, `fill="${grey}"`),
  `<circle cx="31.5" cy="511.5" r="10.5" fill="none" stroke="${blue}" stroke-width="2"/>`,
  text(56, 461, "第一回", { size: 15, colour: dark, weight: 400 }),
  text(56, 518, "第二回", { size: 18, colour: blue }),
  title(562, "測驗模式"),
  checkbox(20, 576, "練習模式", true),
  checkbox(150, 576, "擬真模式"),
  title(640, "測驗範圍"),
  checkbox(20, 654, "Part 1", true),
  checkbox(137, 654, "Part 2"),
  checkbox(254, 654, "Part 3"),
  raised({ x: 108, y: 704, width: 175, height: 48, radius: 24 }),
  text(195, 734, "開始測驗", { size: 18, colour: navy, anchor: "middle" }),
);

/**
 * Spans the screen with 8 free on both sides: 8 + 374 = 382 of 390.
 */
const band = (y: number, height: number) => ({ x: 8, y, width: 374, height, radius: 16 });

/**
 * One spot for each part of the form, from top to bottom, with all of them on startPage. The bands
 * must not overlap a neighbouring part; the second ends at 538, exactly where the third begins.
 * The last follows the button at a distance of 8, and its radius is 24 + 8 = 32 to keep the same
 * round ends.
 */
export const startExamHints: Hint[] = [
  band(302, 96),
  band(402, 136),
  band(538, 74),
  band(616, 74),
  { x: 100, y: 696, width: 191, height: 64, radius: 32 },
].map((spot) => ({ page: startPage, spot }));
