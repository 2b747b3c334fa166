/*
 * Builds the book pictures as SVG strings while the module loads: a cover for every code, then a
 * disc and a sample page for the audio books. Three loops fill the one exported table, so
 * importers find it complete. Its keys, such as covers/WEN01, become paths of image files in
 * draw.ts. The colour pairs are shared with the posters, the event picture and the lesson films,
 * so importing them from here runs the loops too, and a misspelt figure name stops those modules
 * as well.
 */
import { drawing, figure, ground, label, writing, type Size, type Tone } from "./drawing";

/** The face of every book. */
export const bookPictures: { [name: string]: string } = {};

/**
 * Checked with satisfies instead of a type annotation: each pair must be a Tone, yet the exact
 * names stay known, so a misspelt tones.blu fails to compile. White writing stands on the dark
 * end, and the same dark colour serves as ink on white paper in the posters and sample pages, so
 * it has to contrast with white.
 */
export const tones = {
  blue: { dark: "#2b57a5", light: "#6b9cf2" },
  rose: { dark: "#b92c50", light: "#f28a9c" },
  teal: { dark: "#17697a", light: "#55c3c6" },
  orange: { dark: "#c26a17", light: "#f7bb5c" },
  violet: { dark: "#4a4aa3", light: "#9295ea" },
  slate: { dark: "#3b4754", light: "#8795a4" },
  purple: { dark: "#71358f", light: "#bd84dd" },
  brick: { dark: "#9f3327", light: "#e98471" },
  green: { dark: "#226b43", light: "#6fc08c" },
  sky: { dark: "#23618f", light: "#7bbbe6" },
  red: { dark: "#b50118", light: "#f0606d" },
} satisfies { [name: string]: Tone };

// Book covers: a greeting, the title, and a figure. The foot stays free, since the app writes there.

const square: Size = { width: 600, height: 600 };

/**
 * What differs from cover to cover. Positions and sizes are the same for all books and sit in the
 * first loop, so the texts have to fit the places given there.
 */
type Cover = {
  tone: Tone;
  /**
   * Printed in the label at the top, and also a switch: 有聲書 is what gives a book its disc in the
   * second loop.
   */
  kind: "單字" | "模擬考" | "會話" | "有聲書";
  greeting: string;
  /**
   * One string for each line, since nothing wraps by itself. At size 54 the second baseline falls
   * at 218 + 72.9 = 290.9, level with the top of the figure, so a long second line would run
   * towards it. The disc joins the strings with no space between, which suits Chinese but would
   * glue Latin words together.
   */
  title: string[];
  /**
   * A name from the Fluent emoji set, in its hyphenated spelling. An unknown one throws while the
   * module loads.
   */
  figure: string;
};

/**
 * The key is the book's code and becomes the last part of the picture names. Each code in the
 * sample pages further down must exist here too, because they borrow their colours from this
 * table.
 */
const covers: { [code: string]: Cover } = {
  WEN01: {
    tone: tones.blue,
    kind: "單字",
    greeting: "Hello!",
    title: ["每天用得到的", "英文單字"],
    figure: "house-with-garden",
  },
  WJA01: {
    tone: tones.rose,
    kind: "單字",
    greeting: "こんにちは",
    title: ["五十音之後的", "日語單字"],
    figure: "cherry-blossom",
  },
  WKO01: {
    tone: tones.teal,
    kind: "單字",
    greeting: "안녕하세요",
    title: ["看得懂也說得出的", "韓語單字"],
    figure: "tiger-face",
  },
  WES01: {
    tone: tones.orange,
    kind: "單字",
    greeting: "¡Hola!",
    title: ["西班牙文", "單字起步走"],
    figure: "guitar",
  },
  WFR01: {
    tone: tones.violet,
    kind: "單字",
    greeting: "Bonjour",
    title: ["法語單字", "第一課"],
    figure: "croissant",
  },
  WDE01: {
    tone: tones.slate,
    kind: "單字",
    greeting: "Guten Tag",
    title: ["德語單字", "打地基"],
    figure: "pretzel",
  },
  WTH01: {
    tone: tones.purple,
    kind: "單字",
    greeting: "สวัสดี",
    title: ["泰語單字", "輕鬆開口"],
    figure: "elephant",
  },
  WVI01: {
    tone: tones.brick,
    kind: "單字",
    greeting: "Xin chào",
    title: ["越南語單字", "生活包"],
    figure: "steaming-bowl",
  },
  WZH01: {
    tone: tones.green,
    kind: "單字",
    greeting: "你好",
    title: ["臺灣華語", "生活詞彙"],
    figure: "bubble-tea",
  },
  WRU01: {
    tone: tones.sky,
    kind: "單字",
    greeting: "Здравствуйте",
    title: ["俄語單字", "入門"],
    figure: "nesting-dolls",
  },
  WEN02: {
    tone: tones.sky,
    kind: "單字",
    greeting: "Have a nice trip!",
    title: ["帶著走的", "旅行英文"],
    figure: "luggage",
  },
  WEN03: {
    tone: tones.slate,
    kind: "單字",
    greeting: "Best regards,",
    title: ["辦公室英文", "會議與信件"],
    figure: "briefcase",
  },
  WJA02: {
    tone: tones.orange,
    kind: "單字",
    greeting: "いただきます",
    title: ["日語單字", "餐桌與市場"],
    figure: "sushi",
  },
  WKO02: {
    tone: tones.purple,
    kind: "單字",
    greeting: "어서 오세요",
    title: ["去韓國玩的", "韓語單字"],
    figure: "metro",
  },
  WBULK5000: {
    tone: tones.slate,
    kind: "單字",
    greeting: "5,000",
    title: ["五千字", "量測用單字書"],
    figure: "stopwatch",
  },
  XEN01: {
    tone: tones.blue,
    kind: "模擬考",
    greeting: "TOEIC",
    title: ["多益模擬試題", "聽力與閱讀"],
    figure: "headphone",
  },
  XJA01: {
    tone: tones.rose,
    kind: "模擬考",
    greeting: "JLPT N5",
    title: ["日檢 N5", "模擬試題"],
    figure: "pencil",
  },
  XKO01: {
    tone: tones.teal,
    kind: "模擬考",
    greeting: "TOPIK I",
    title: ["韓檢初級", "模擬試題"],
    figure: "memo",
  },
  XEN02: {
    tone: tones.green,
    kind: "模擬考",
    greeting: "GEPT",
    title: ["英檢初級", "模擬試題"],
    figure: "graduation-cap",
  },
  XDE01: {
    tone: tones.slate,
    kind: "模擬考",
    greeting: "Los geht's!",
    title: ["德語小測驗", "基礎文法"],
    figure: "magnifying-glass-tilted-left",
  },
  CEN01: {
    tone: tones.blue,
    kind: "會話",
    greeting: "Nice to meet you",
    title: ["從打招呼", "到約吃飯"],
    figure: "waving-hand",
  },
  CEN02: {
    tone: tones.violet,
    kind: "會話",
    greeting: "Got a minute?",
    title: ["十個場面", "一句就夠"],
    figure: "speech-balloon",
  },
  CJA01: {
    tone: tones.rose,
    kind: "會話",
    greeting: "すみません",
    title: ["東京的", "一個週末"],
    figure: "tokyo-tower",
  },
  CKO01: {
    tone: tones.teal,
    kind: "會話",
    greeting: "커피 한 잔",
    title: ["首爾咖啡館"],
    figure: "hot-beverage",
  },
  KIVTEST000001: {
    tone: tones.green,
    kind: "有聲書",
    greeting: "Listen up!",
    title: ["聽見英文的", "節奏"],
    figure: "drum",
  },
  KIVTEST000002: {
    tone: tones.orange,
    kind: "有聲書",
    greeting: "あいうえお",
    title: ["日語五十音", "有聲書"],
    figure: "wind-chime",
  },
  KIVTEST000003: {
    tone: tones.purple,
    kind: "有聲書",
    greeting: "가나다라",
    title: ["韓語發音", "散步"],
    figure: "hiking-boot",
  },
  KIVTEST000004: {
    tone: tones.sky,
    kind: "有聲書",
    greeting: "Check it out!",
    title: ["英文連音，", "一次聽懂"],
    figure: "link",
  },
  KIVTEST000005: {
    tone: tones.violet,
    kind: "有聲書",
    greeting: "Once upon a time",
    title: ["睡前十分鐘", "英文故事"],
    figure: "crescent-moon",
  },
  KIVTEST000006: {
    tone: tones.brick,
    kind: "有聲書",
    greeting: "¿Cuánto cuesta?",
    title: ["走進市場", "學西班牙文"],
    figure: "tomato",
  },
  KIVTEST000007: {
    tone: tones.blue,
    kind: "有聲書",
    greeting: "Un, deux, trois",
    title: ["法語發音", "小教室"],
    figure: "baguette-bread",
  },
  KIVTEST000008: {
    tone: tones.slate,
    kind: "有聲書",
    greeting: "Halb drei",
    title: ["德語的", "數字與時間"],
    figure: "alarm-clock",
  },
  KIVTEST000009: {
    tone: tones.rose,
    kind: "有聲書",
    greeting: "いってきます",
    title: ["日語日常", "短對話"],
    figure: "bento-box",
  },
  KIVTEST000010: {
    tone: tones.teal,
    kind: "有聲書",
    greeting: "괜찮아요",
    title: ["一天一句", "韓語"],
    figure: "tear-off-calendar",
  },
  KIVTEST000011: {
    tone: tones.green,
    kind: "有聲書",
    greeting: "ma, má, mà",
    title: ["越南語的", "六個聲調"],
    figure: "musical-notes",
  },
  KIVTEST000012: {
    tone: tones.red,
    kind: "有聲書",
    greeting: "Ready?",
    title: ["多益聽力", "衝刺"],
    figure: "rocket",
  },
};

// Runs for every kind of book. The parts are painted in the order of the arguments, so the ground
// has to come first or it would hide the rest.
for (const [code, cover] of Object.entries(covers)) {
  // The figure fills 318 to 554 across and 286 to 522 down, which leaves 78 units under it for the
  // foot that the app writes on. A larger figure or a lower start would eat into that strip.
  bookPictures[`covers/${code}`] = drawing(
    square,
    ground(square, cover.tone),
    label(44, 44, cover.kind, 24),
    writing(44, 150, [cover.greeting], { size: 34, weight: 500, opacity: 0.85 }),
    writing(44, 218, cover.title, { size: 54, weight: 900 }),
    figure(cover.figure, 318, 286, 236),
  );
}

// Audio books are also shown as discs, and with a look inside.

for (const [code, cover] of Object.entries(covers)) {
  // Only the audio books go on from here. Word books, exams and conversations have a cover and
  // nothing else.
  if (cover.kind !== "有聲書") continue;
  // One ring around the middle of the square. The widest radius, 292, ends 8 units inside the
  // edge, less half the stroke, so the outer ring isn't cut off.
  const groove = (radius: number) =>
    `<circle cx="300" cy="300" r="${radius}" fill="none" stroke="#fff" opacity="0.18" stroke-width="2"/>`;
  // The title is squeezed into one centred line: 聽見英文的 and 節奏 become 聽見英文的節奏, about 7 × 40 = 280
  // units wide. The three filled circles go from large to small, because a later one covers an
  // earlier one; the other way round, the coloured centre would vanish under the pale ring.
  bookPictures[`discs/${code}`] = drawing(
    square,
    ground(square, cover.tone),
    [292, 270, 248].map(groove).join(""),
    writing(300, 150, [cover.title.join("")], { size: 40, weight: 900, align: "middle" }),
    figure(cover.figure, 215, 385, 150),
    `<circle cx="300" cy="282" r="74" fill="#fff" opacity="0.25"/>
     <circle cx="300" cy="282" r="44" fill="#f4f4f4"/>
     <circle cx="300" cy="282" r="20" fill="${cover.tone.dark}"/>`,
  );
}

/**
 * What the sample page of each audio book shows. The page number is only printed and isn't part of
 * the picture's key, so there is one sample for each book. Lines are 39.15 units apart from 232
 * down: a fifth would sit at 388.6, just above the headphone at 400, and a sixth would run into
 * it.
 */
const lessons: { [code: string]: { page: string; head: string; lines: string[] } } = {
  KIVTEST000001: {
    page: "012",
    head: "重音在哪裡？",
    lines: ["a CUP of TEA", "a SLICE of CAKE", "I'd LIKE a CUP of TEA."],
  },
  KIVTEST000002: {
    page: "008",
    head: "あ行",
    lines: ["あ　あめ　雨", "い　いぬ　狗", "う　うみ　海"],
  },
  KIVTEST000003: {
    page: "020",
    head: "連音",
    lines: ["음악 [으막] 音樂", "한국어 [한구거] 韓語", "책이 [채기] 書（主格）"],
  },
  KIVTEST000004: {
    page: "024",
    head: "子音接母音",
    lines: [
      "check it out → che-ki-tout",
      "an apple → a-napple",
      "turn it off → tur-ni-toff",
    ],
  },
  KIVTEST000005: {
    page: "010",
    head: "The Lost Umbrella",
    lines: [
      "It rained all afternoon.",
      "Anna opened the door.",
      "A red umbrella stood there.",
    ],
  },
  KIVTEST000006: {
    page: "018",
    head: "買水果",
    lines: ["una manzana　一顆蘋果", "medio kilo　半公斤", "¿Cuánto cuesta?　多少錢？"],
  },
  KIVTEST000007: {
    page: "006",
    head: "鼻母音",
    lines: ["bon [bɔ̃]　好", "vin [vɛ̃]　葡萄酒", "blanc [blɑ̃]　白色"],
  },
  KIVTEST000008: {
    page: "014",
    head: "幾點了？",
    lines: [
      "halb drei　兩點半",
      "Viertel nach vier　四點一刻",
      "zehn vor sechs　五點五十分",
    ],
  },
  KIVTEST000009: {
    page: "030",
    head: "出門與回家",
    lines: ["いってきます　我出門了", "いってらっしゃい　慢走", "ただいま　我回來了"],
  },
  KIVTEST000010: {
    page: "012",
    head: "今天這一句",
    lines: ["괜찮아요.　沒關係。", "천천히 하세요.　慢慢來。", "내일 만나요.　明天見。"],
  },
  KIVTEST000011: {
    page: "004",
    head: "六個聲調",
    lines: ["ma 鬼　má 媽媽", "mà 但是　mả 墳墓", "mã 馬　mạ 秧苗"],
  },
  KIVTEST000012: {
    page: "040",
    head: "電話留言",
    lines: ["This is a message for…", "Please call me back.", "by Friday afternoon"],
  },
};

// Goes by this table and not by the kind of cover, so an audio book without an entry here simply
// gets no sample page.
for (const [code, lesson] of Object.entries(lessons)) {
  // A code without a cover would throw here, when the module loads. The index signature lets such
  // a code through the type check.
  const { tone } = covers[code];
  // The paper spans 84 to 516, so the ground shows around it as a border. Writing is white by
  // default and would disappear on the paper, hence a colour in each call. The text starts at 124
  // and the page number ends at 476, both 40 units in from the paper's edge.
  bookPictures[`pages/${code}`] = drawing(
    square,
    ground(square, tone),
    `<rect x="84" y="60" width="432" height="480" rx="10" fill="#fffdf8"/>`,
    writing(124, 140, [lesson.head], { size: 38, weight: 900, color: tone.dark }),
    writing(124, 232, lesson.lines, { size: 29, weight: 500, color: "#333" }),
    figure("headphone", 124, 400, 96),
    writing(476, 500, [lesson.page], { size: 24, color: "#999", align: "end" }),
  );
}
