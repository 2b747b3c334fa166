import type { BannerItem, Product, ProductSection, VideoItem } from "@/data/catalogue";
import type { LearningRecordRow } from "@/data/LearningRecord";
import { getDomainName } from "@/data/settings";
import { dailyWordOf } from "@/shared/daily/dailyWord";

const picture = (name: string) => `${getDomainName()}/storage/pictures/${name}.jpg`;

const titles: [code: string, name: string][] = [
  ["WEN01", "每天用得到的英文單字"],
  ["WVI01", "Từ vựng tiếng Việt trong đời sống hằng ngày của người bận rộn"],
  ["WKO01", "대만에서 온 친구와 함께 읽고 말하는 한국어 생활 단어"],
  ["WES01", "西班牙文單字起步走"],
  ["WDE01", "No cover"],
];

export const products: Product[] = titles.map(([id, name], index) => ({
  id,
  name,
  imageUrl: name === "No cover" ? "" : picture(`covers/${id}`),
  note: `${(5 - index) * 1234}次下載`,
  downloadCount: (5 - index) * 1234,
  publish: `2026-0${index + 1}-10T00:00:00+08:00`,
  filter: { topic: "word", tags: index % 2 ? ["生活"] : null, lang: "英文" },
}));

export const discs: Product[] = [1, 2, 3].map((number) => ({
  id: `KIVTEST00000${number}`,
  name: ["聽見英文的節奏", "Bảng chữ cái tiếng Nhật có âm thanh", "한국어 발음 산책"][
    number - 1
  ],
  imageUrl: picture(`discs/KIVTEST00000${number}`),
  downloadCount: 1_500_000 * (4 - number),
}));

export const video: VideoItem = {
  video_text: "單字怎麼背才不會忘？三次複習，抓住快要溜走的記憶，學一次就夠",
  video_url: `${getDomainName()}/storage/samples/study-method.mp4`,
  video_cover_image: picture("stills/study-method"),
  playtime: 3661,
};

export const banners = (count: number): BannerItem[] =>
  ["journey", "tea", "kana", "exam", "cafe"].slice(0, count).map((name, id) => ({
    id,
    imageUrl: picture(`promotions/wide/${name}`),
    destination: "promote",
    paramsData: "travel",
  }));

export const flatBanner: BannerItem = {
  id: 9,
  imageUrl: picture("promotions/flat/morning"),
  destination: "word_book",
  paramsData: "WDE01",
};

export const headerBanners = ["market", "bakery"].map((name) => ({
  banner_img_url: picture(`promotions/header/${name}`),
  destination: "word_book",
  banner_url: "WES01",
  time_gap: 4,
}));

export const sections: ProductSection[] = [
  {
    key: "word",
    topic: { id: "word", name: "單字學習" },
    data: [{ title: "新書", list: products }],
  },
  {
    key: "kiv",
    topic: { id: "kiv", nameKey: "Homepage.MyCloudScreen.KIV" },
    data: [
      { type: "voice", list: discs },
      {
        type: "video",
        list: [
          {
            ...products[0],
            video_text: "聽見英文的節奏",
            video_cover_image: picture("shelf-stills/KIVTEST000001"),
          },
        ],
      },
      { list: [], placeholder: "您的單字櫃是空的喔!" },
    ],
  },
];

const aRecord: LearningRecordRow = {
  id: 1,
  area: "word",
  book_code: "WEN01",
  book_name: "每天用得到的英文單字",
  volume: "",
  page_number: "",
  track_number: "",
  level_code: "1",
  level_name: "在家",
  type: "word",
  created_at: "2026-12-24",
  image_url: picture("covers/WEN01"),
  voice_img_url: null,
  video_img_url: null,
  language_name: "英文",
  tags: null,
};

export const records: LearningRecordRow[] = [
  aRecord,
  {
    ...aRecord,
    id: 2,
    area: "kiv",
    type: "voice",
    book_name: "Bảng chữ cái tiếng Nhật có âm thanh cho người mới bắt đầu",
    page_number: 12,
    track_number: 3,
    voice_img_url: picture("discs/KIVTEST000002"),
  },
  { ...aRecord, id: 3, area: "conversation", book_name: "英文會話" },
];

export const dailyWord = dailyWordOf({
  book_code: "WEN01",
  word: "window",
  phonetic_kk: "ˋwɪndo",
  phonetic_uk: "ˈwɪndəʊ",
  noun: "窗戶；視窗",
  e_sentence_1: "Could you open the {window}? It's hot in here.",
  c_sentence_1: "可以打開窗戶嗎？這裡好熱。",
  e_sentence_url_1: `${getDomainName()}/storage/samples/KIVTEST000001_1.mp3`,
  word_url_1: `${getDomainName()}/storage/samples/KIVTEST000001_1.mp3`,
  word_url_2: `${getDomainName()}/storage/samples/KIVTEST000001_2.mp3`,
  phrase_1: "{window} seat 靠窗座位",
  phrase_e_sentence_1: "I'd like a {window} seat, please.|我想要靠窗的座位。",
  synonyms: "pane <n.> 窗玻璃|opening <n.> 開口",
  antonyms: "wall <n.> 牆",
  learning_focus: "<n.> 窗戶|字尾的 ow 念輕的 [o]。",
  supplement_1: "古北歐語 vindauga：風的眼睛。",
});
