/*
 * Turns small tables into SVG sheets while the module loads. Each entry of sheets gives two
 * pictures, the original under its own name and the Chinese one under that name with -zh, both
 * through drawSheet with the same colour and columns. A last sheet is drawn on its own. The
 * drawing script puts the results beside the exam scenes under one prefix and spreads the posters
 * last, so a poster named like a scene would replace it.
 */
import { tones } from "../books";
import { drawing, writing, type Tone } from "../drawing";
import { frame } from "./scenes";

/** Price lists, timetables and notices that questions are about, each also in Chinese. */
export const posters: { [name: string]: string } = {};

/**
 * A row may have no more cells than the poster has columns, because each cell looks up its start
 * by position. An empty string keeps the place of a blank cell, as in the lunch row of the
 * training day.
 */
type Sheet = {
  title: string;
  /** The first one stands above the others. */
  rows: string[][];
  /**
   * A foot takes 60 units of height away from the rows. An empty string counts as no foot.
   */
  foot?: string;
  /** The row that the answer is found in. */
  marked?: number;
};

/**
 * Both languages share one set of columns, so each start has to leave room for the longer wording
 * of the two.
 */
type Poster = {
  tone: Tone;
  /** Where the columns begin. */
  columns: number[];
  original: Sheet;
  /**
   * Its rows follow those of the original one by one. Where a row is marked, it is marked here and
   * not in the original, which would otherwise point to the answer.
   */
  chinese: Sheet;
};

const drawSheet = (
  { tone, columns }: Pick<Poster, "tone" | "columns">,
  { title, rows, foot, marked }: Sheet,
) => {
  const top = 112;
  // The rows share what is left below the title bar. Four rows without a foot get (600 - 112) / 4
  // = 122 each, five with a foot (540 - 112) / 5 = 85.6.
  const height = ((foot ? 540 : 600) - top) / rows.length;
  // Text stops growing at 40, the size that four or five rows get. It shrinks once a row is lower
  // than about 71 units: seven rows with a foot are 61.1 high and get about 34.
  const size = Math.min(40, height * 0.56);
  // The coordinates inside are fixed for an area of 959 by 614 and don't follow frame, so the two
  // have to agree. The white sheet is painted first, then the bar, and the rows after them.
  return drawing(
    frame,
    `<rect width="959" height="614" fill="#fff"/>
     <rect width="959" height="${top - 12}" fill="${tone.dark}"/>`,
    writing(480, 68, [title], { size: 48, weight: 900, align: "middle" }),
    ...rows.map((cells, row) => {
      // With rows of 122, row 2 starts at 112 + 244 = 356. Each box is drawn 4 units short, which
      // makes the gap to the next.
      const y = top + row * height;
      // The mark is tested before the stripes, so it wins on any row. The index counts from 0 and
      // includes a heading row: at the food fair, 2 is the row of stand 2. Without a mark the
      // comparison with undefined is never true, and rows alternate from the shaded one.
      const ground = row === marked ? "#ffe08a" : row % 2 ? "#fff" : "#f0f4fa";
      // The baseline lies a third of the text size below the middle of the row, so the letters
      // look centred: 356 + 61 + 13.2 = 430.2 for row 2 of the parcel prices.
      return `<rect x="16" y="${y}" width="927" height="${height - 4}" rx="8" fill="${ground}"/>
        ${cells
          .map((cell, column) =>
            writing(columns[column], y + height / 2 + size * 0.33, [cell], {
              size,
              weight: column === 0 ? 700 : 500,
              color: "#222",
            }),
          )
          .join("")}`;
    }),
    writing(480, 587, foot ? [foot] : [], {
      size: 36,
      weight: 700,
      color: tone.dark,
      align: "middle",
    }),
  );
};

/**
 * The key becomes the picture's name. One that equals another key plus -zh would claim the same
 * name, and the later of the two drawings would stay.
 */
const sheets: { [name: string]: Poster } = {
  "parcel-prices": {
    tone: tones.orange,
    columns: [50, 360, 780],
    original: {
      title: "Hill Street Parcels",
      rows: [
        ["Economy", "in 5 days", "$8"],
        ["Standard", "in 3 days", "$12"],
        ["Express", "next morning", "$20"],
        ["Same day", "by 6 P.M. today", "$35"],
      ],
    },
    chinese: {
      title: "丘街快遞",
      rows: [
        ["經濟件", "五天內", "$8"],
        ["標準件", "三天內", "$12"],
        ["快捷件", "隔天上午", "$20"],
        ["當日件", "今天下午六點前", "$35"],
      ],
      marked: 2,
    },
  },
  "training-day": {
    tone: tones.blue,
    columns: [50, 270, 660],
    original: {
      title: "Staff Training Day",
      rows: [
        ["9 A.M.", "Safety rules", "Ben Hall"],
        ["10 A.M.", "Customer service", "Paolo Rossi"],
        ["11 A.M.", "Team projects", "Dev Singh"],
        ["12 noon", "Lunch", ""],
        ["1 P.M.", "New software", "Anna Park"],
      ],
    },
    chinese: {
      title: "員工訓練日",
      rows: [
        ["9:00", "安全守則", "班・霍爾"],
        ["10:00", "顧客服務", "保羅・羅西"],
        ["11:00", "團隊專案", "德夫・辛格"],
        ["12:00", "午餐", ""],
        ["13:00", "新軟體", "安娜・朴"],
      ],
      foot: "更動：十點和一點的兩場對調",
    },
  },
  "food-fair-stands": {
    tone: tones.green,
    columns: [50, 250, 560, 790],
    original: {
      title: "City Food Fair: Stands",
      rows: [
        ["Stand", "Place", "Electricity", "1 day"],
        ["1", "Main entrance", "no", "$60"],
        ["2", "Main entrance", "yes", "$90"],
        ["3", "Garden", "yes", "$70"],
        ["4", "Garden", "no", "$40"],
      ],
      foot: "Set up from 7 A.M. Fair opens at 10 A.M.",
    },
    chinese: {
      title: "城市美食展：攤位",
      rows: [
        ["攤位", "位置", "電力", "一天"],
        ["1", "大門口", "沒有", "$60"],
        ["2", "大門口", "有", "$90"],
        ["3", "花園", "有", "$70"],
        ["4", "花園", "沒有", "$40"],
      ],
      foot: "早上七點起布置，十點開放入場",
      marked: 2,
    },
  },
  "lunch-menu": {
    tone: tones.red,
    columns: [90, 700],
    original: {
      title: "Sunny Café: Lunch Menu",
      rows: [
        ["Noodles", "NT$80"],
        ["Sandwich", "NT$60"],
        ["Salad", "NT$50"],
        ["Juice (glass)", "NT$35"],
        ["Milk (glass)", "NT$25"],
      ],
      foot: "11 a.m. to 2 p.m.",
    },
    chinese: {
      title: "陽光咖啡館：午餐菜單",
      rows: [
        ["麵", "NT$80"],
        ["三明治", "NT$60"],
        ["沙拉", "NT$50"],
        ["果汁（杯）", "NT$35"],
        ["牛奶（杯）", "NT$25"],
      ],
      foot: "上午 11 點到下午 2 點",
    },
  },
  "cafe-menu": {
    tone: tones.brick,
    columns: [110, 660],
    original: {
      title: "メニュー",
      rows: [
        ["コーヒー", "300円"],
        ["こうちゃ", "350円"],
        ["ケーキ", "400円"],
        ["サンドイッチ", "500円"],
      ],
    },
    chinese: {
      title: "菜單",
      rows: [
        ["咖啡", "300 日圓"],
        ["紅茶", "350 日圓"],
        ["蛋糕", "400 日圓"],
        ["三明治", "500 日圓"],
      ],
    },
  },
  "pool-hours": {
    tone: tones.sky,
    columns: [110, 420],
    original: {
      title: "みどりプール",
      rows: [
        ["月", "やすみ"],
        ["火・木", "ごぜん9時 ～ ごご9時"],
        ["水・金", "ごぜん9時 ～ ごご5時"],
        ["土・日", "ごぜん10時 ～ ごご6時"],
      ],
    },
    chinese: {
      title: "綠色游泳池",
      rows: [
        ["一", "休息"],
        ["二、四", "上午 9 點 ～ 晚上 9 點"],
        ["三、五", "上午 9 點 ～ 下午 5 點"],
        ["六、日", "上午 10 點 ～ 下午 6 點"],
      ],
    },
  },
  "park-prices": {
    tone: tones.green,
    columns: [90, 700],
    original: {
      title: "みどり公園",
      rows: [
        ["おとな", "600円"],
        ["こども（6さい～12さい）", "200円"],
        ["こども（5さいまで）", "0円"],
      ],
      foot: "ごぜん9時 ～ ごご5時　月曜日は休み",
    },
    chinese: {
      title: "綠色公園",
      rows: [
        ["大人", "600 日圓"],
        ["兒童（6 歲到 12 歲）", "200 日圓"],
        ["兒童（5 歲以下）", "0 日圓"],
      ],
      foot: "上午 9 點 ～ 下午 5 點　星期一休息",
    },
  },
  "evening-classes": {
    tone: tones.violet,
    columns: [90, 400, 600],
    original: {
      title: "6月の教室",
      rows: [
        ["料理", "火", "ごぜん10時"],
        ["ピアノ", "水", "ごご7時"],
        ["テニス", "土", "ごぜん9時"],
        ["絵", "日", "ごご2時"],
      ],
    },
    chinese: {
      title: "六月的課程",
      rows: [
        ["烹飪", "二", "上午 10 點"],
        ["鋼琴", "三", "晚上 7 點"],
        ["網球", "六", "上午 9 點"],
        ["繪畫", "日", "下午 2 點"],
      ],
    },
  },
  "korean-class": {
    tone: tones.teal,
    columns: [80, 300],
    original: {
      title: "한국어 교실",
      rows: [
        ["날짜", "3월 4일 ~ 5월 30일"],
        ["시간", "월·수 오후 7:00 ~ 9:00"],
        ["장소", "시민 회관 2층"],
        ["수업료", "무료"],
      ],
    },
    chinese: {
      title: "韓語課",
      rows: [
        ["日期", "3 月 4 日 ~ 5 月 30 日"],
        ["時間", "一、三　晚上 7:00 ~ 9:00"],
        ["地點", "市民會館 2 樓"],
        ["學費", "免費"],
      ],
    },
  },
  "movie-ticket": {
    tone: tones.purple,
    columns: [80, 300],
    original: {
      title: "영화표",
      rows: [
        ["영화", "봄에 온 편지"],
        ["날짜", "10월 9일 (수)"],
        ["시간", "오후 7:30"],
        ["값", "10,000원 (1명)"],
      ],
    },
    chinese: {
      title: "電影票",
      rows: [
        ["電影", "春天來的信"],
        ["日期", "10 月 9 日（三）"],
        ["時間", "晚上 7:30"],
        ["票價", "10,000 韓元（1 人）"],
      ],
    },
  },
};

for (const [name, poster] of Object.entries(sheets)) {
  // The whole poster can be passed, since drawSheet takes just the tone and the columns from it.
  posters[name] = drawSheet(poster, poster.original);
  posters[`${name}-zh`] = drawSheet(poster, poster.chinese);
}

// Already explained in Chinese, so it skips the table and has no -zh twin. Looking for one under
// that name would give undefined.
posters["word-endings"] = drawSheet(
  { tone: tones.blue, columns: [60, 330, 610] },
  {
    title: "看字尾，認詞性",
    rows: [
      ["名詞", "-tion　-ment", "decision"],
      ["動詞", "-ize　-en", "organize"],
      ["形容詞", "-ful　-able", "careful"],
      ["副詞", "-ly", "carefully"],
    ],
  },
);
