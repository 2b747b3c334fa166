import { recordingTimes } from "../albums/recordings";
import { day } from "../day";
import type { Addresses } from "./addresses";
import { studyLanguages, type Area, type BookRow, type StudyLanguage } from "./tables";

/** A tag's place in this list orders the tag picker. */
export const tags = [
  "生活",
  "會話",
  "旅行",
  "考試",
  "聽力",
  "發音",
  "多益",
  "日檢",
  "韓檢",
  "英檢",
] as const;
export type Tag = (typeof tags)[number];

/** Tags that make up sections of the word area. */
export const wordBookTags: Tag[] = ["生活", "會話", "旅行"];

/** A book as its editors describe it. */
export type Book = {
  code: string;
  area: Area;
  language: StudyLanguage;
  title: string;
  /** Short heading above the title in "what's new". */
  heading?: string;
  description: string;
  /** Who it is for, what is inside, how to learn with it: one paragraph each. */
  about: string[];
  pages?: number;
  published: string;
  downloads: number;
  tags: Tag[];
  hidden?: boolean;
  /** An exam or a conversation that everyone may try. */
  isFree?: boolean;
  /** Names of the audio albums A, B and C. */
  albums?: string[];
  /** How many sample clips an audio book has; two unless given. */
  samples?: number;
  /** Length of the sample video in seconds. */
  sampleVideo?: number;
  qrCodes?: boolean;
  /** An audio book that is still to come: its disc has no picture yet. */
  lacksDisc?: boolean;
};

export const wordBooks: Book[] = [
  {
    code: "WEN01",
    area: "word",
    language: "英文",
    title: "每天用得到的英文單字",
    description: "家裡的一天、出門旅行、學習與工作，先學會真正會說出口的字。",
    about: [
      "學過幾年英文，開口時卻總是少一個字嗎？這本書只收日常生活中反覆出現的單字，每個字都放在一句你今天就能說的話裡。",
      "每個單字附美式與英式發音、例句、常用片語、同反義字，還有一個幫你記住它的小方法。",
      "建議一天學十個字：先聽、再跟讀，最後蓋住中文，看著例句把意思說出來。",
    ],
    published: "2026-11-20",
    downloads: 4821,
    tags: ["生活", "會話"],
  },
  {
    code: "WJA01",
    area: "word",
    language: "日語",
    title: "五十音之後的第一本日語單字",
    description: "認得假名了，接著就從身邊的字開始。",
    about: [
      "寫給剛學完五十音的你。單字都標上讀音，漢字再也不必用猜的。",
      "例句短而完整，動詞附上て形、た形等變化，讀熟了，文法也跟著進來。",
      "先聽一遍再看字：日語的高低音，耳朵比眼睛學得快。",
    ],
    published: "2026-11-06",
    downloads: 5230,
    tags: ["生活", "會話"],
  },
  {
    code: "WKO01",
    area: "word",
    language: "韓語",
    title: "看得懂也說得出的韓語單字",
    description: "會拼韓文字母，就能開始學這本書。",
    about: [
      "韓語裡有許多字來自漢字。書中標出字源，你會發現不少字早就認識。",
      "每個單字都附羅馬拼音，並有兩句以上的例句，字母還不熟也能先開口。",
      "念出聲音來。韓語的語尾，說過十次就會自己跑出來。",
    ],
    published: "2026-10-16",
    downloads: 3764,
    tags: ["生活", "會話"],
  },
  {
    code: "WES01",
    area: "word",
    language: "西文",
    title: "西班牙文單字起步走",
    description: "從市場的攤位到旅行的路上，先學會開口。",
    about: [
      "為零基礎的學習者挑選的第一批單字，名詞都連同冠詞一起記，陰陽性從此不再混淆。",
      "西班牙文怎麼寫就怎麼念。聽過發音、學會重音的位置，新字也能自己讀出來。",
    ],
    published: "2026-09-25",
    downloads: 1622,
    tags: ["生活", "旅行"],
  },
  {
    code: "WFR01",
    area: "word",
    language: "法語",
    title: "法語單字第一課",
    description: "從麵包店的櫃檯，走進城市的街道。",
    about: [
      "法語的字尾常常不發音，所以這本書先讓你聽，再讓你看。",
      "單字依場合分課，例句都是在店裡、街上真正會說的話。",
    ],
    published: "2026-09-11",
    downloads: 1547,
    tags: ["生活", "旅行"],
  },
  {
    code: "WDE01",
    area: "word",
    language: "德語",
    title: "德語單字打地基",
    description: "從廚房到火車站，der、die、das 跟著單字一次記住。",
    about: [
      "德語名詞有三種性別，最省力的方法就是第一次見面時連冠詞一起記。",
      "書中的例句刻意簡短，讓你看清楚動詞站在哪裡、字尾怎麼變。",
    ],
    published: "2026-08-28",
    downloads: 1398,
    tags: ["生活"],
  },
  {
    code: "WTH01",
    area: "word",
    language: "泰語",
    title: "泰語單字輕鬆開口",
    description: "點一盤炒河粉，問一聲路，都用得上。",
    about: [
      "每個字附標了聲調的音標，還不認得泰文字母也能先開口。",
      "泰語的五個聲調會改變意思：跟著錄音模仿，比背規則更快。",
    ],
    published: "2026-08-14",
    downloads: 1215,
    tags: ["生活", "旅行"],
  },
  {
    code: "WVI01",
    area: "word",
    language: "越語",
    title: "越南語單字生活包",
    description: "一碗河粉、一杯咖啡，再到市場走一圈。",
    about: [
      "越南語用羅馬字母書寫，六個聲調就標在母音上，看得到也聽得到。",
      "許多字與中文同源，像 cảm ơn 就是「感恩」。找到關聯，就少背一個字。",
    ],
    published: "2026-07-31",
    downloads: 1094,
    tags: ["生活", "旅行"],
  },
  {
    code: "WZH01",
    area: "word",
    language: "中文",
    title: "臺灣華語生活詞彙",
    description: "Learn the Mandarin you will hear in Taiwan.",
    about: [
      "寫給學華語的朋友，也適合想教外國朋友中文的你。詞彙取自臺灣的日常生活，附漢語拼音。",
      "每個詞都有自然的例句，念熟了就能在便利商店、捷運上直接使用。",
    ],
    published: "2026-07-17",
    downloads: 986,
    tags: ["生活"],
  },
  {
    code: "WRU01",
    area: "word",
    language: "俄語",
    title: "俄語單字入門",
    description: "學會西里爾字母，世界就大了一圈。",
    about: [
      "俄語的重音沒有固定位置，所以每個字都附上標出重音的音標與錄音。",
      "從家裡的三餐走到城市的街上，連天氣都能聊上幾句。",
    ],
    published: "2026-07-03",
    downloads: 872,
    tags: ["生活"],
  },
  {
    code: "WEN02",
    area: "word",
    language: "英文",
    title: "帶著走的旅行英文",
    description: "從機場櫃檯到旅館房間，十六個字走天下。",
    about: [
      "一次旅行會用到的英文其實不多，但每一個都要說得出口。這本小書照著你會走過的地方排列。",
      "出發前一週開始，一天兩三個字，上飛機時剛好學完。",
    ],
    published: "2026-12-04",
    downloads: 2645,
    tags: ["旅行", "會話"],
  },
  {
    code: "WEN03",
    area: "word",
    language: "英文",
    title: "辦公室英文：會議與信件",
    description: "開會、回信、接電話，職場上天天出現的字。",
    about: [
      "為剛踏進外商，或正在準備多益的你挑選的單字，例句都是辦公室裡真的會聽到的話。",
      "學完一課，就試著用其中三個字寫一封短信。",
    ],
    published: "2026-10-09",
    downloads: 3106,
    tags: ["多益", "會話"],
  },
  {
    code: "WJA02",
    area: "word",
    language: "日語",
    title: "日語單字：餐桌與市場",
    description: "味噌湯、天婦羅，到買菜時的袋子，先學會吃。",
    about: [
      "從餐桌開始學日語，每天都有機會複習。書中的字看得到、聞得到，也吃得到。",
      "下次去日本料理店，試著用日語點一道菜。",
    ],
    published: "2026-11-27",
    downloads: 1967,
    tags: ["生活", "旅行"],
  },
  {
    code: "WKO02",
    area: "word",
    language: "韓語",
    title: "去韓國玩的韓語單字",
    description: "搭地鐵、住旅館、逛市場，一本搞定。",
    about: [
      "第一次去韓國自由行，最需要的十二個字都在這裡，例句可以直接照著說。",
      "許多字來自漢字：지하철就是「地下鐵」，聽一次就記得。",
    ],
    published: "2026-12-08",
    downloads: 1520,
    tags: ["旅行"],
  },
  {
    code: "WBULK5000",
    area: "word",
    language: "英文",
    title: "五千字量測用單字書",
    description: "用來量測大量單字時的速度。",
    about: ["這本書的內容由程式產生，不供學習。"],
    published: "2026-01-01",
    downloads: 0,
    tags: [],
    hidden: true,
  },
];

export const examBooks: Book[] = [
  {
    code: "XEN01",
    area: "exam",
    language: "英文",
    title: "多益模擬試題：聽力與閱讀",
    description: "照著考場的順序與節奏，先考一次給自己看。",
    about: [
      "題型依正式測驗編排，聽力從照片描述到簡短獨白，閱讀從句子填空到多篇文章。",
      "每題都有中譯與解析，告訴你對的為什麼對，也說明錯的選項錯在哪裡。",
    ],
    published: "2026-11-27",
    downloads: 2310,
    isFree: true,
    tags: ["考試", "多益", "聽力"],
  },
  {
    code: "XJA01",
    area: "exam",
    language: "日語",
    title: "日檢 N5 模擬試題",
    description: "文字語彙、文法、讀解、聽解，一回完整練習。",
    about: [
      "適合學完初級日語、準備第一次參加日檢的你。",
      "做完一回，就看得出自己哪一部分最穩、哪一部分還要加強。",
    ],
    published: "2026-10-30",
    downloads: 1985,
    tags: ["考試", "日檢", "聽力"],
  },
  {
    code: "XKO01",
    area: "exam",
    language: "韓語",
    title: "韓檢 TOPIK I 模擬試題",
    description: "聽力與閱讀各一份，考前先熟悉題型。",
    about: [
      "題目取材自購物、天氣、約會等生活情境，正是初級測驗最常考的內容。",
      "聽力附完整對話稿，對完答案再聽一次，進步最快。",
    ],
    published: "2026-10-02",
    downloads: 1420,
    tags: ["考試", "韓檢", "聽力"],
  },
  {
    code: "XEN02",
    area: "exam",
    language: "英文",
    title: "英檢初級模擬試題",
    description: "聽懂日常對話，看懂生活短文，第一張英文證書從這裡開始。",
    about: [
      "題目取材自家庭、學校與街上的生活，單字不超出初級範圍。",
      "每題都有中譯與解析。先限時作答，再慢慢看懂每一個選項。",
    ],
    published: "2026-12-11",
    downloads: 1264,
    tags: ["考試", "英檢", "聽力"],
  },
  {
    code: "XDE01",
    area: "exam",
    language: "德語",
    title: "德語小測驗：基礎文法",
    description: "十幾分鐘，看看基礎打穩了沒有。",
    about: [
      "不為哪一張證書準備，只想知道自己學會了多少：動詞字尾、介系詞與格位，各來幾題。",
      "每個選項都說明理由，做錯的題目，正好是下一個要學的地方。",
    ],
    published: "2026-12-14",
    downloads: 418,
    tags: ["考試"],
  },
];

export const conversationBooks: Book[] = [
  {
    code: "CEN01",
    area: "conversation",
    language: "英文",
    title: "英文會話：從打招呼到約吃飯",
    description: "選一個角色，把對話說完。",
    about: [
      "每一章是一個場景。先聽整段對話，再挑一個角色，把他的台詞念成你自己的。",
      "句子練習會把重點字拆開來，讓你看見句子是怎麼組成的。",
    ],
    published: "2026-12-18",
    downloads: 1876,
    isFree: true,
    tags: ["會話", "生活"],
  },
  {
    code: "CEN02",
    area: "conversation",
    language: "英文",
    title: "英文短句：十個場面，一句就夠",
    description: "趕時間的時候，先學會最有用的那一句。",
    about: [
      "排隊、結帳、問路、接電話：十個天天遇到的場面，每個只學一到三句。",
      "等車的三分鐘就能學完一節。聽一遍、跟著說一遍，下次馬上用得到。",
    ],
    published: "2026-12-22",
    downloads: 342,
    tags: ["會話", "生活"],
  },
  {
    code: "CJA01",
    area: "conversation",
    language: "日語",
    title: "日語會話：東京的一個週末",
    description: "問路、點餐、搭電車，跟著主角走一遍。",
    about: ["對話使用禮貌體，初次見面也不失禮。", "漢字都標上讀音，跟著錄音一句一句說。"],
    published: "2026-11-13",
    downloads: 1733,
    tags: ["會話", "旅行"],
  },
  {
    code: "CKO01",
    area: "conversation",
    language: "韓語",
    title: "韓語會話：首爾咖啡館",
    description: "點一杯咖啡，也認識一個新朋友。",
    about: ["從點餐、自我介紹到交換聯絡方式，練習韓語裡恰到好處的敬語。"],
    published: "2026-10-23",
    downloads: 1288,
    tags: ["會話", "生活"],
  },
];

export const kivBooks: Book[] = [
  {
    code: "KIVTEST000001",
    area: "kiv",
    language: "英文",
    title: "聽見英文的節奏",
    heading: "新書有聲",
    description: "翻到哪一頁，就聽到哪一頁。",
    about: [
      "掃描書頁上的條碼，就能聽到那一頁的錄音。",
      "課文以自然語速錄製，另附慢速版，適合逐句跟讀。",
    ],
    pages: 96,
    published: "2026-12-11",
    downloads: 2044,
    tags: ["聽力", "發音"],
    albums: ["課文", "慢速"],
    sampleVideo: 24,
    qrCodes: true,
  },
  {
    code: "KIVTEST000002",
    area: "kiv",
    language: "日語",
    title: "日語五十音有聲書",
    heading: "編輯推薦",
    description: "聽、寫、念，把假名一次學好。",
    about: ["每個假名都有錄音與單字。先聽清楚長音、促音的差別，再動筆寫。"],
    pages: 64,
    published: "2026-11-18",
    downloads: 2971,
    tags: ["發音", "生活"],
    albums: ["發音"],
    qrCodes: true,
  },
  {
    code: "KIVTEST000003",
    area: "kiv",
    language: "韓語",
    title: "韓語發音散步",
    heading: "長銷好書",
    description: "連音、鼻音化，邊走邊聽就懂。",
    about: ["十二段短短的錄音，把韓語最容易聽錯的音變一次說明白。"],
    pages: 72,
    published: "2026-09-18",
    downloads: 1650,
    tags: ["發音", "聽力"],
    albums: ["課文"],
  },
  {
    code: "KIVTEST000004",
    area: "kiv",
    language: "英文",
    title: "英文連音，一次聽懂",
    heading: "跟讀練習",
    description: "字黏在一起的時候，該聽哪裡？",
    about: [
      "check it out 聽起來像一個字。這本書把連音拆開，再一步一步接回去。",
      "每一課都有慢速與自然語速，先聽出界線，再讓界線消失。",
    ],
    pages: 88,
    published: "2026-12-18",
    downloads: 1216,
    tags: ["聽力", "發音"],
    albums: ["課文"],
    samples: 3,
    sampleVideo: 24,
    qrCodes: true,
  },
  {
    code: "KIVTEST000005",
    area: "kiv",
    language: "英文",
    title: "睡前十分鐘英文故事",
    heading: "晚安時間",
    description: "二十個小故事，關燈也能聽。",
    about: ["用常見的八百個字寫成，一篇不到十分鐘。聽不懂的地方，明天晚上再聽一次就好。"],
    pages: 128,
    published: "2026-10-28",
    downloads: 2380,
    tags: ["聽力", "生活"],
  },
  {
    code: "KIVTEST000006",
    area: "kiv",
    language: "西文",
    title: "走進市場學西班牙文",
    description: "從一顆蘋果開始討價還價。",
    about: ["跟著主角逛一圈市場：問價錢、選水果、說謝謝。對話短，說完馬上用得到。"],
    pages: 80,
    published: "2026-11-05",
    downloads: 934,
    tags: ["會話", "旅行"],
    albums: ["對話"],
    sampleVideo: 24,
    qrCodes: true,
  },
  {
    code: "KIVTEST000007",
    area: "kiv",
    language: "法語",
    title: "法語發音小教室",
    description: "鼻母音、小舌音，一堂課學一個。",
    about: ["每一課只練一個音：先看嘴形，再聽對比，最後念一句短短的話。"],
    pages: 60,
    published: "2026-10-07",
    downloads: 811,
    tags: ["發音"],
  },
  {
    code: "KIVTEST000008",
    area: "kiv",
    language: "德語",
    title: "德語的數字與時間",
    description: "halb drei 是兩點半，不是三點半。",
    about: ["價錢、電話、班次、約會：數字聽得出來，生活就順了一半。"],
    pages: 56,
    published: "2026-08-21",
    downloads: 642,
    tags: ["生活"],
    samples: 1,
  },
  {
    code: "KIVTEST000009",
    area: "kiv",
    language: "日語",
    title: "日語日常短對話",
    heading: "開口就會",
    description: "從出門到回家，每天都會說的話。",
    about: ["一段對話只有兩句，聽完馬上換你說。句子都標上讀音。"],
    pages: 104,
    published: "2026-12-02",
    downloads: 1788,
    tags: ["會話", "生活"],
    albums: ["對話"],
    sampleVideo: 24,
    qrCodes: true,
  },
  {
    code: "KIVTEST000010",
    area: "kiv",
    language: "韓語",
    title: "一天一句韓語",
    description: "三百六十五句，句句說得出口。",
    about: ["早上聽一句，晚上說一句。句子依季節排列，哪一天開始都可以。"],
    pages: 192,
    published: "2026-07-15",
    downloads: 1105,
    tags: [],
  },
  {
    code: "KIVTEST000011",
    area: "kiv",
    language: "越語",
    title: "越南語的六個聲調",
    description: "同一個 ma，六個意思。",
    about: ["先用耳朵分辨，再用手勢跟著畫出高低，最後才開口。"],
    pages: 48,
    published: "2026-06-26",
    downloads: 573,
    tags: ["發音"],
  },
  {
    code: "KIVTEST000012",
    area: "kiv",
    language: "英文",
    title: "多益聽力衝刺",
    description: "考前四週，每天二十分鐘。",
    about: ["電話留言、車站廣播、會議討論：把最常考的場合各聽十遍。"],
    pages: 144,
    // Always still to come.
    published: day(30, "-"),
    lacksDisc: true,
    downloads: 0,
    tags: ["考試", "多益", "聽力"],
  },
];

export const books: Book[] = [
  ...wordBooks,
  ...examBooks,
  ...conversationBooks,
  ...kivBooks,
];

/** When a word book's words and questions last changed. */
export type WordBookDates = { words: string; tests: string };

export function bookRows(
  addresses: Addresses,
  datesOf: (code: string) => WordBookDates | undefined,
): BookRow[] {
  return books.map((book, index) => {
    const dates = datesOf(book.code);
    return {
      id: index + 1,
      code: book.code,
      area: book.area,
      visible: book.hidden ? 0 : 1,
      slogan: book.title,
      title: book.heading,
      author: "言波編輯室",
      publisher: "言波工房",
      page: book.pages?.toString(),
      description: book.description,
      html_content: book.about.map((paragraph) => `<p>${paragraph}</p>`).join(""),
      public_date: book.published,
      language_code: studyLanguages[book.language],
      language_name: book.language,
      image_url: pictures(book).map(addresses.picture).join("|"),
      voice_download_times: book.downloads,
      ...(book.area === "kiv" && mediaOf(book, addresses)),
      lastUpdateTimeWordBook: dates?.words,
      lastUpdateTimeTest: dates?.tests,
    };
  });
}

function pictures(book: Book): string[] {
  const cover = `covers/${book.code}`;
  return book.area === "kiv" ? [cover, `pages/${book.code}`] : [cover];
}

function mediaOf(book: Book, addresses: Addresses): Partial<BookRow> {
  const [sub_title_a, sub_title_b, sub_title_c] = book.albums ?? [];
  return {
    voice: 1,
    voice_url: Array.from({ length: book.samples ?? 2 }, (_, index) =>
      addresses.sound(`${book.code}_${index + 1}`),
    ).join("|"),
    voice_img_url: book.lacksDisc ? undefined : addresses.picture(`discs/${book.code}`),
    sub_title_a,
    sub_title_b,
    sub_title_c,
    visibleQRC: book.qrCodes ? 1 : 0,
    ...recordingTimes(book.code),
    ...(book.sampleVideo && {
      video: 1,
      video_url: addresses.video(book.code),
      video_img_url: addresses.picture(`shelf-stills/${book.code}`),
      video_download_times: Math.round(book.downloads / 3),
      playtime: book.sampleVideo,
    }),
  };
}
