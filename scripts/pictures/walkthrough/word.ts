/*
 * Draws the screens for a walkthrough of word learning and lists its hints, each a page with a
 * spot on it. Three pages are variations of one area home, built by areaHome from the same area;
 * the page of levels is put together here from circles, lines and texts along a vertical path. All
 * pages are built when the module loads, and the spots repeat the coordinates of the drawings by
 * hand.
 */
import { at, colours, text } from "../picture";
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
import { box, line, page, raised, titleBar } from "./sketch";

const { white, navy, blue } = colours;

const word = pictures["screen/Word"];

/**
 * The hints call menuSpot with 0 to 4, the positions in this menu, so a change of order here
 * shifts what they point at.
 */
const area: Area = {
  title: "單字學習",
  banner: {
    greeting: "Bon voyage !",
    figure: "airplane",
    ground: ["#23618F", "#7BBBE6"],
  },
  menu: [
    { picture: word.word_icon_new, label: "最新上架" },
    { picture: word.word_icon_hot, label: "熱門排行" },
    { picture: word.word_icon_country, label: "選擇語系" },
    { picture: word.word_icon_card, label: "自建字卡" },
    { picture: word.word_icon_cloud, label: "我的雲端" },
  ],
};

/**
 * The figure starts at 294, above its card at 332. The spot for the daily lesson therefore begins
 * at 290 and takes in both.
 */
const newArrivals = areaHome(
  area,
  0,
  raised({ x: 19.5, y: 332, width: 351, height: 92, radius: 8 }),
  at(282, 294, word.word_figure),
  text(32, 358, "每日一課", { size: 15, colour: dark }),
  at(30, 372, word.word_icon_speaker),
  text(72, 388, "window", { size: 15, colour: blue }),
  line(136, 379, 70),
  line(72, 402, 150),
  heading(458, "最新上架"),
  book(0, 482, "WEN01", "每天用得到的英文單字"),
  book(1, 482, "WJA01", "五十音之後的日語單字"),
);

const topRanking = areaHome(
  area,
  1,
  ranking(
    ["WKO01", "看得懂也說得出的韓語單字"],
    ["WES01", "西班牙文單字起步走"],
    ["WEN01", ""],
    ["WFR01", ""],
  ),
);

/**
 * The books stand at 130 instead of 482, which makes room for the records below. These start 120
 * apart, and the hint marks the first, at 428.
 */
const learningRecords = areaHome(
  area,
  0,
  book(0, 130, "WTH01", "泰語單字輕鬆開口"),
  book(1, 130, "WVI01", "越南語單字生活包"),
  heading(402, "學習紀錄"),
  record(428, "WEN01", "每天用得到的英文單字", "2026-3-9, 家裡的一天"),
  record(548, "WJA01", "五十音之後的日語單字", "2026-3-8, 日常生活"),
  record(668, "WKO01", "看得懂也說得出的韓語單字", "2026-3-5, 日常生活"),
);

export const wordHints: Hint[] = [
  {
    page: newArrivals,
    spot: menuSpot(0),
  },
  {
    page: topRanking,
    spot: menuSpot(1),
  },
  {
    page: newArrivals,
    spot: menuSpot(2),
  },
  {
    page: newArrivals,
    spot: menuSpot(3),
  },
  {
    page: newArrivals,
    spot: menuSpot(4),
  },
  {
    page: newArrivals,
    spot: { x: 12, y: 290, width: 366, height: 141, radius: 16 },
  },
  {
    page: newArrivals,
    spot: { x: 9, y: 475, width: 186, height: 244, radius: 14 },
  },
  {
    page: newArrivals,
    spot: { x: 145, y: 611, width: 42, height: 42, radius: 21 },
  },
  {
    page: learningRecords,
    spot: { x: 8, y: 420, width: 374, height: 118, radius: 16 },
  },
];

// The levels of a book, along their path.

const lock = pictures["screen/WordLock"];
/**
 * The middle of the path; ring, lines and level buttons are all placed from it.
 */
const pathX = 107;

/**
 * The length of 65 fills the gap between two levels: a button of 40 and a line of 65 make the step
 * of 105 from one plainLevel to the next.
 */
const pathLine = (y: number) =>
  box({ x: pathX - 1, y, width: 2, height: 65, radius: 0 }, `fill="${white}"`);

const plainLevel = (y: number, name: string) =>
  raised({ x: pathX - 20, y, width: 40, height: 40, radius: 20 }) +
  at(pathX - 13, y + 7, lock.word_icon_unlock) +
  text(203, y + 26, name, { size: 16, colour: dark, weight: 400 }) +
  pathLine(y + 40);

const fact = (y: number, words: string) =>
  text(203, y, words, { size: 14, colour: dark, weight: 400 });

/**
 * The ring's outer edge ends at 180 + 69.75 + 2.25 = 252, where the first line begins; that line
 * ends at 317, where the first plain level starts. The blue arc covers a quarter of the ring, in
 * keeping with the texts: 5 words learned of 5 + 15.
 */
const levels = page(
  navy,
  titleBar("每天用得到的英文單字"),
  `<circle cx="${pathX}" cy="180" r="69.75" fill="none" stroke="${white}" stroke-width="4.5"/>`,
  `<path d="M${pathX} 110.25A69.75 69.75 0 0 1 ${pathX + 69.75} 180" fill="none" stroke="${blue}" stroke-width="4.5"/>`,
  `<circle cx="${pathX}" cy="180" r="60" fill="${white}" filter="url(#raised)"/>`,
  at(pathX - 50, 130, lock.word_icon_badge),
  pathLine(252),
  text(203, 148, "家裡的一天", { size: 18, colour: navy }),
  fact(176, "上次學習時間: 2026-3-9"),
  fact(200, "已學會 5 個單字"),
  fact(224, "需複習 15 個單字"),
  plainLevel(317, "出門旅行"),
  plainLevel(422, "學習與工作"),
  plainLevel(527, "市場與餐桌"),
  plainLevel(632, "旅行路上"),
  `<circle cx="337.5" cy="727.5" r="32.5" fill="${navy}"/>`,
  at(319.5, 700, lock.word_icon_test),
  text(337.5, 748, "測驗", { size: 13, colour: white, weight: 400, anchor: "middle" }),
);

export const levelHints: Hint[] = [
  {
    page: levels,
    spot: { x: 24, y: 98, width: 358, height: 164, radius: 20 },
  },
];
