/*
 * Draws several families of pictures into one record, `scenes`, as the module loads. Apart from
 * the study pages, a table gives tone, title, note and figure, and a loop applies one layout, so
 * positions are shared by all entries of a table. `banners`, `strips` and `tips` all write under
 * banners/, which is why their keys must differ: a repeated one would replace the earlier picture.
 * The last part builds the three pages of the study method by hand, with curves computed by
 * `forgetting`.
 */
import { tones } from "./books";
import { drawing, figure, ground, writing, type Size, type Tone } from "./drawing";

/**
 * Each element of `title` is a line of its own. The loops put the note at a fixed height, so a
 * longer title doesn't push it down.
 */
type Scene = { tone: Tone; title: string[]; note: string; figure: string };

/** Banners, advertisements and the pages that explain how to learn. */
export const scenes: { [name: string]: string } = {};

// The tab pages lay their title and buttons over the upper half of these on the smallest phones.

const wide: Size = { width: 1125, height: 528 };

const banners: { [name: string]: Scene } = {
  wave: {
    tone: tones.red,
    title: ["學會的單字，", "要說得出口"],
    note: "每天用得到的英文單字",
    figure: "speech-balloon",
  },
  japanese: {
    tone: tones.rose,
    title: ["五十音之後，", "從這本開始"],
    note: "第一本日語單字書",
    figure: "cherry-blossom",
  },
  listening: {
    tone: tones.green,
    title: ["翻到哪一頁，", "就聽到哪一頁"],
    note: "有聲書《聽見英文的節奏》",
    figure: "headphone",
  },
};

// The title starts at 334, below the middle of 264, which leaves the upper half free.
for (const [name, scene] of Object.entries(banners)) {
  scenes[`banners/${name}`] = drawing(
    wide,
    ground(wide, scene.tone),
    writing(60, 334, scene.title, { size: 58, weight: 900 }),
    writing(60, 470, [scene.note], { size: 32, weight: 500, opacity: 0.9 }),
    figure(scene.figure, 760, 190, 280),
  );
}

// The book-audio page.

const strip: Size = { width: 966, height: 288 };

const strips: { [name: string]: Scene } = {
  "kiv-rhythm": {
    tone: tones.teal,
    title: ["聽見英文的節奏"],
    note: "重音對了，句子就聽得懂",
    figure: "drum",
  },
  "kiv-kana": {
    tone: tones.orange,
    title: ["日語五十音有聲書"],
    note: "聽、寫、念，一次學好",
    figure: "wind-chime",
  },
};

// The note sits only 62 units under the title's first line, so these titles have one line.
for (const [name, scene] of Object.entries(strips)) {
  scenes[`banners/${name}`] = drawing(
    strip,
    ground(strip, scene.tone),
    writing(50, 130, scene.title, { size: 56, weight: 900 }),
    writing(50, 192, [scene.note], { size: 31, weight: 500, opacity: 0.9 }),
    figure(scene.figure, 716, 34, 210),
  );
}

// Something to think about while a book is on its way.

const tall: Size = { width: 1125, height: 1200 };

const tips: { [name: string]: Scene } = {
  download: {
    tone: tones.sky,
    title: ["先聽三遍，", "再開口說"],
    note: "耳朵記住了，嘴巴才跟得上。",
    figure: "ear",
  },
  "download-sentence": {
    tone: tones.violet,
    title: ["記一個字，", "不如記一句話"],
    note: "單字放在句子裡，用的時候才想得起來。",
    figure: "light-bulb",
  },
};

// 562 is the middle of 1125, and the figure is centred there too: 372 + 380 / 2 = 562.
for (const [name, scene] of Object.entries(tips)) {
  scenes[`banners/${name}`] = drawing(
    tall,
    ground(tall, scene.tone),
    figure(scene.figure, 372, 130, 380),
    writing(562, 690, scene.title, { size: 92, weight: 900, align: "middle" }),
    writing(562, 920, [scene.note], { size: 42, weight: 500, align: "middle" }),
  );
}

// Pop-ups; their upper right corner holds the button that closes them.

const square: Size = { width: 1000, height: 1000 };

const ads: { [name: string]: Scene } = {
  "new-words": {
    tone: tones.blue,
    title: ["今天學的字，", "今天就用得上"],
    note: "每天用得到的英文單字・立即翻開",
    figure: "backpack",
  },
  "study-method": {
    tone: tones.orange,
    title: ["單字背了又忘？", "換個方法"],
    note: "三次複習，記得更久・看看怎麼做",
    figure: "brain",
  },
  player: {
    tone: tones.red,
    title: ["聽完了，", "順便學幾個字"],
    note: "每天用得到的英文單字",
    figure: "books",
  },
};

for (const [name, scene] of Object.entries(ads)) {
  scenes[`ads/${name}`] = drawing(
    square,
    ground(square, scene.tone),
    writing(80, 230, scene.title, { size: 92, weight: 900 }),
    writing(80, 456, [scene.note], { size: 38, weight: 500, opacity: 0.92 }),
    figure(scene.figure, 520, 520, 400),
  );
}

// Stills of videos; the app writes their length into the lower right corner.

const still: Size = { width: 966, height: 516 };

const stills: { [name: string]: Scene } = {
  "study-method": {
    tone: tones.orange,
    title: ["單字怎麼背", "才不會忘？"],
    note: "三次複習，抓住記憶",
    figure: "brain",
  },
  KIVTEST000001: {
    tone: tones.green,
    title: ["聽見英文的", "節奏"],
    note: "重音對了，句子就聽得懂",
    figure: "drum",
  },
  KIVTEST000004: {
    tone: tones.sky,
    title: ["字和字，", "怎麼接？"],
    note: "三個連音，一聽就懂",
    figure: "link",
  },
  KIVTEST000006: {
    tone: tones.brick,
    title: ["在市場買", "番茄"],
    note: "五句西班牙文，提著袋子回家",
    figure: "tomato",
  },
  KIVTEST000009: {
    tone: tones.rose,
    title: ["出門前的", "一句話"],
    note: "いってきます，什麼時候說？",
    figure: "bento-box",
  },
};

// The figure ends at 90 + 270 = 360 of 516, which keeps it clear of the corner with the length.
for (const [name, scene] of Object.entries(stills)) {
  scenes[`stills/${name}`] = drawing(
    still,
    ground(still, scene.tone),
    writing(64, 170, scene.title, { size: 72, weight: 900 }),
    writing(64, 350, [scene.note], { size: 32, weight: 500, opacity: 0.92 }),
    figure(scene.figure, 600, 90, 270),
  );
}

// The same for shelves, whose frames are higher.

const onShelf: Size = { width: 686, height: 510 };

// Reads `stills` again, so each entry there gives two pictures. The note is left out here.
for (const [name, scene] of Object.entries(stills)) {
  scenes[`shelf-stills/${name}`] = drawing(
    onShelf,
    ground(onShelf, scene.tone),
    writing(48, 120, scene.title, { size: 68, weight: 900 }),
    figure(scene.figure, 380, 210, 250),
  );
}

// How to learn: three pages, read one below the other on white.

const ink = "#191f5f";
const page = (...parts: string[]) =>
  drawing(tall, `<rect width="1125" height="1200" fill="#fff"/>`, ...parts);
const head = (number: number, title: string) => `
  <circle cx="122" cy="122" r="50" fill="${ink}"/>
  ${writing(122, 142, [String(number)], { size: 56, align: "middle" })}
  ${writing(204, 144, [title], { size: 62, weight: 900, color: ink })}`;
const body = (y: number, ...lines: string[]) =>
  writing(72, y, lines, { size: 42, weight: 400, color: "#444" });

/** Falls fast at first, then ever slower: from full memory at the left to little at the right. */
const forgetting = (
  x: number,
  y: number,
  width: number,
  height: number,
  strength: number,
) =>
  Array.from({ length: 41 }, (_, step) => {
    // Runs from 1 at step 0 to e^-strength at step 40: strength 3 leaves about 0.05, strength 0.2
    // about 0.82.
    const kept = Math.exp((-step / 40) * strength);
    // SVG's y grows downwards, so what is lost is added: with y 450 and height 530 a strength of 3
    // ends near 954.
    const point = `${x + (width * step) / 40} ${y + height * (1 - kept)}`;
    // Only the first point moves the pen. The path stays open, so a caller can append to it.
    return `${step === 0 ? "M" : "L"}${point}`;
  }).join(" ");

// The first use of the curve closes it down to 1007, just above the axis at 1010, for the pale
// area; the second draws the line over it. Both need the same arguments, or area and line part.
scenes["study-method/1"] = page(
  head(1, "忘記，是很正常的事"),
  body(250, "新學的單字，頭一天忘得最快，", "之後才慢慢穩定下來。"),
  `<path d="M120 420 V1010 H1040" fill="none" stroke="#bbb" stroke-width="5"/>
   <path d="${forgetting(124, 450, 880, 530, 3)} V1007 H124 Z" fill="#6b9cf2" opacity="0.18"/>
   <path d="${forgetting(124, 450, 880, 530, 3)}" fill="none" stroke="#2b57a5" stroke-width="12"
     stroke-linecap="round"/>`,
  writing(300, 510, ["剛記住"], { size: 36, color: "#2b57a5" }),
  writing(760, 890, ["快忘光了"], { size: 36, color: "#2b57a5" }),
  writing(124, 1070, ["今天"], { size: 34, weight: 500, color: "#777" }),
  writing(1004, 1070, ["一週後"], { size: 34, weight: 500, color: "#777", align: "end" }),
  figure("thinking-face", 800, 440, 190),
);

/**
 * Four curves of 220 units share the 880 that page 1 gives to one, starting at 124, 344, 564 and
 * 784.
 */
const reviews = [0, 1, 2, 3].map((turn) => {
  const start = 124 + turn * 220;
  // Falling strengths make each curve flatter than the last: at their ends about 0.20, 0.41, 0.64
  // and 0.82 are kept.
  const line = forgetting(start, 450, 220, 530, [1.6, 0.9, 0.45, 0.2][turn]);
  // Each line starts with its own M at the top, so no stroke joins it to the end of the one
  // before. The first turn is the learning itself and gets no dot.
  return `<path d="${line}" fill="none" stroke="#226b43" stroke-width="12" stroke-linecap="round"/>
    ${turn > 0 ? `<circle cx="${start}" cy="450" r="22" fill="#f7a13c"/>` : ""}`;
});

// The labels repeat the starts of turns 1 to 3 as 344 + index * 220 and have to move along with
// `reviews`.
scenes["study-method/2"] = page(
  head(2, "在快忘記的時候複習"),
  body(250, "每複習一次，記憶就多撐一段時間。", "隔一天、隔三天、隔一週，三次就夠。"),
  `<path d="M120 420 V1010 H1040" fill="none" stroke="#bbb" stroke-width="5"/>`,
  ...reviews,
  ...["隔一天", "隔三天", "隔一週"].map((when, index) =>
    writing(344 + index * 220, 1070, [when], {
      size: 34,
      weight: 500,
      color: "#777",
      align: "middle",
    }),
  ),
);

const steps = [
  { figure: "headphone", title: "聽", text: "先聽發音，不急著看字。" },
  { figure: "speaking-head", title: "說", text: "跟著例句念出聲音來。" },
  { figure: "writing-hand", title: "用", text: "用測驗回想，錯的字再來一次。" },
];

scenes["study-method/3"] = page(
  head(3, "今天就從十個字開始"),
  ...steps.map((step, index) => {
    // Cards start at 240, 530 and 820; the last ends at 1070, above the closing line at 1150. A
    // fourth would start at 1110 and run off the page.
    const y = 240 + index * 290;
    return `<rect x="72" y="${y}" width="981" height="250" rx="28" fill="#f1f4fb"/>
      ${figure(step.figure, 116, y + 38, 170)}
      ${writing(340, y + 112, [step.title], { size: 64, weight: 900, color: ink })}
      ${writing(340, y + 186, [step.text], { size: 42, weight: 400, color: "#444" })}`;
  }),
  writing(562, 1150, ["一天十分鐘，比一次三小時更有用。"], {
    size: 40,
    weight: 700,
    color: ink,
    align: "middle",
  }),
);
