import { bookPictures } from "../../../service/content/pictures/books";
import { at, colours, figure, icon, text } from "../picture";
import { pictures } from "../table";
import { withoutWords, type Hint } from "./hint";
import { box, ground, line, page, raised, screen, sunken, type Box } from "./sketch";

const { white, navy, blue } = colours;
const dark = "#333333";
const pale = "#8C8F96";

const word = pictures["screen/Word"];
const header = pictures["screen/Common"];

/** A picture of the catalogue. As an image of its own it keeps its names to itself. */
function bookCover(code: string, x: number, y: number, size: number): string {
  const data = Buffer.from(withoutWords(bookPictures[`covers/${code}`])).toString(
    "base64",
  );
  return `<image x="${x}" y="${y}" width="${size}" height="${size}" xlink:href="data:image/svg+xml;base64,${data}"/>`;
}

// The area's home: a banner, the menu, and one of its pages.

const menu = [
  { picture: word.word_icon_new, label: "最新上架" },
  { picture: word.word_icon_hot, label: "熱門排行" },
  { picture: word.word_icon_country, label: "選擇語系" },
  { picture: word.word_icon_card, label: "自建字卡" },
  { picture: word.word_icon_cloud, label: "我的雲端" },
];

const menuButton = (index: number): Box => ({
  x: 18.7 + index * 72.1,
  y: 196,
  width: 62.4,
  height: 62.4,
  radius: 8,
});

const menuSpot = (index: number): Box => {
  const { x, y } = menuButton(index);
  return { x: x - 4, y: y - 5, width: 70.4, height: 91, radius: 12 };
};

function areaHome(openPage: number, ...content: string[]) {
  const top =
    `<defs><linearGradient id="banner" x1="0" y1="0" x2="1" y2="1">` +
    `<stop offset="0" stop-color="#23618F"/><stop offset="1" stop-color="#7BBBE6"/></linearGradient></defs>` +
    `<rect width="${screen.width}" height="290" fill="${ground}"/>` +
    `<rect width="${screen.width}" height="184" fill="url(#banner)"/>` +
    text(24, 122, "Bon voyage !", { size: 27, colour: white }) +
    line(25, 140, 150, "#C5DDED") +
    at(278, 86, figure("airplane", 88)) +
    text(16, 66, `單字學習-${menu[openPage].label}`, { size: 18, colour: white }) +
    at(314, 47, header.navigation_icon_search) +
    at(348, 47, header.navigation_icon_scanning);

  const buttons = menu.map(({ picture, label }, index) => {
    const place = menuButton(index);
    const isOpen = index === openPage;
    return (
      (isOpen ? sunken(place) : raised(place)) +
      at(place.x + 6.2, place.y + 6.2, picture) +
      text(place.x + 31.2, 277, label, {
        size: 12,
        colour: isOpen ? navy : "#4D4D4D",
        weight: isOpen ? 700 : 400,
        anchor: "middle",
      })
    );
  });
  return page(navy, ...content, top, ...buttons);
}

const heading = (y: number, title: string) =>
  text(16, y, title, { size: 16, colour: blue }) +
  text(336, y, "更多", { size: 13, colour: pale, weight: 400 }) +
  at(362, y - 11, icon("caret-right", pale, 12, "bold")) +
  box({ x: 16, y: y + 10, width: 358, height: 1, radius: 0 }, `fill="${blue}"`);

const cell = { width: 173, height: 230 };
const columns = [15.6, 201.2];

const book = (column: number, y: number, code: string, title: string) => {
  const x = columns[column];
  return (
    raised({ ...cell, x, y, radius: 6 }) +
    bookCover(code, x + 3.5, y + 3.5, 166) +
    at(x + 139, y + 139, word.word_icon_like_outline) +
    text(x + 6, y + 191, title, { size: 13, colour: dark, weight: 400 }) +
    line(x + 6, y + 208, 54)
  );
};

const newArrivals = areaHome(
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

const ranked = (column: number, y: number, rank: number, code: string, title: string) =>
  text(columns[column], y - 7, `${rank}.`, { size: 13, colour: blue }) +
  book(column, y, code, title);

const topRanking = areaHome(
  1,
  raised({ x: 16, y: 298, width: 358, height: 30, radius: 5 }),
  at(26, 306, word.kiv_icon_filter_B),
  text(46, 318, "篩選", { size: 13, colour: blue }),
  line(92, 309, 54),
  line(162, 309, 40),
  line(218, 309, 40),
  ranked(0, 360, 1, "WKO01", "看得懂也說得出的韓語單字"),
  ranked(1, 360, 2, "WES01", "西班牙文單字起步走"),
  ranked(0, 622, 3, "WEN01", ""),
  ranked(1, 622, 4, "WFR01", ""),
);

const record = (y: number, code: string, title: string, place: string) =>
  raised({ x: 16, y, width: 102, height: 102, radius: 6 }) +
  bookCover(code, 20, y + 4, 94) +
  text(134, y + 32, title, { size: 15, colour: dark }) +
  text(134, y + 58, "上次使用時間", { size: 13, colour: pale, weight: 400 }) +
  text(134, y + 78, place, { size: 13, colour: pale, weight: 400 });

const learningRecords = areaHome(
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
const pathX = 107;

const pathLine = (y: number) =>
  box({ x: pathX - 1, y, width: 2, height: 65, radius: 0 }, `fill="${white}"`);

const plainLevel = (y: number, name: string) =>
  raised({ x: pathX - 20, y, width: 40, height: 40, radius: 20 }) +
  at(pathX - 13, y + 7, lock.word_icon_unlock) +
  text(203, y + 26, name, { size: 16, colour: dark, weight: 400 }) +
  pathLine(y + 40);

const fact = (y: number, words: string) =>
  text(203, y, words, { size: 14, colour: dark, weight: 400 });

const levels = page(
  navy,
  `<rect width="${screen.width}" height="86" fill="${navy}"/>`,
  at(17, 52, icon("caret-left", white, 15, "bold")),
  text(34, 65, "返回", { size: 16, colour: white, weight: 400 }),
  text(195, 66, "每天用得到的英文單字", { size: 18, colour: white, anchor: "middle" }),
  at(311, 47, header.navigation_icon_search),
  at(345, 47, header.navigation_icon_scanning),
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
