/*
 * Sketches the conversation area in three states (new arrivals, ranking, learning records) and
 * pairs them with the spots that its hints light up. Each state is one areaHome call with the same
 * area, so banner and menu stay alike and just the open page and the content differ. The list of
 * hints at the end refers to these pictures, several times to the same one.
 */
import { at, colours, text } from "../picture";
import { pictures } from "../table";
import { areaHome, book, dark, heading, menuSpot, ranking, type Area } from "./area";
import type { Hint } from "./hint";
import { line, raised } from "./sketch";

const grey = "#8C8F96";

const word = pictures["screen/Word"];

/**
 * The order of the menu counts: the pages below open entries 0 and 1 by number.
 */
const area: Area = {
  title: "情境會話",
  banner: {
    greeting: "How's it going?",
    figure: "waving-hand",
    ground: ["#2B57A5", "#6B9CF2"],
  },
  menu: [
    { picture: word.word_icon_new, label: "最新上架" },
    { picture: word.word_icon_hot, label: "熱門排行" },
    { picture: word.word_icon_country, label: "選擇語系" },
    { picture: word.word_icon_card, label: "自建句子庫" },
    { picture: word.word_icon_cloud, label: "我的雲端" },
  ],
};

const newArrivals = areaHome(
  area,
  0,
  raised({ x: 19.5, y: 332, width: 351, height: 92, radius: 8 }),
  at(282, 294, word.conversation_figure),
  text(32, 358, "每日一課", { size: 15, colour: dark }),
  at(30, 376, word.word_icon_speaker),
  text(72, 390, "How's it going?", { size: 15, colour: colours.blue }),
  line(72, 402, 150),
  heading(458, "最新上架"),
  book(0, 482, "CEN01", "英文會話：從打招呼到約吃飯"),
  book(1, 482, "CJA01", "日語會話：東京的一個週末"),
);

const topRanking = areaHome(
  area,
  1,
  ranking(
    ["CEN01", "英文會話：從打招呼到約吃飯"],
    ["CJA01", "日語會話：東京的一個週末"],
    ["CKO01", ""],
    ["CEN02", ""],
  ),
);

/** Records of conversations have no picture. */
const record = (y: number, title: string, day: string) =>
  text(16, y + 26, title, { size: 16, colour: dark }) +
  text(16, y + 48, "上次使用時間", { size: 12, colour: grey, weight: 400 }) +
  text(16, y + 66, day, { size: 12, colour: grey, weight: 400 });

/**
 * Looks like the first page scrolled down: the books start at 130, so areaHome hides them as far
 * as 290 and leaves their lower ends above the heading.
 */
const learningRecords = areaHome(
  area,
  0,
  book(0, 130, "CKO01", "韓語會話：首爾咖啡館"),
  book(1, 130, "CEN02", "英文短句：十個場面，一句就夠"),
  heading(402, "學習紀錄"),
  record(428, "英文會話：從打招呼到約吃飯", "2026-3-9"),
  record(510, "日語會話：東京的一個週末", "2026-3-8"),
);

/**
 * The first five hints go along the menu, and the index in this list picks the button, so page and
 * button have to keep the same order. The other spots are set by hand around the content: the
 * first book lies at 15.6, 482 and measures 173 by 230, and its spot at 9, 475 leaves about 7
 * around it. The last spot ends at 508, just before the second record at 510.
 */
export const conversationHints: Hint[] = [
  ...[newArrivals, topRanking, newArrivals, newArrivals, newArrivals].map(
    (page, index) => ({ page, spot: menuSpot(index) }),
  ),
  { page: newArrivals, spot: { x: 12, y: 290, width: 366, height: 141, radius: 16 } },
  { page: newArrivals, spot: { x: 9, y: 475, width: 186, height: 244, radius: 14 } },
  { page: learningRecords, spot: { x: 8, y: 424, width: 374, height: 84, radius: 16 } },
];
