import type { BannerItem, Product, TopicContent } from "@/data/catalogue";
import type { ConversationHomeData } from "@/data/client/conversation";
import { languageNames } from "@/data/languageCodes";
import type { LanguageCode } from "@/data/languageCodes";
import { getDomainName } from "@/data/settings";

const storage = `${getDomainName()}/storage`;

const book = (
  code: string,
  language_code: LanguageCode,
  name: string,
  description: string,
): Product => ({
  id: code,
  code,
  name,
  html: `<p>${description}</p>`,
  author: "言波編輯室",
  imageUrl: `${storage}/pictures/covers/${code}.jpg`,
  destination: "conversation",
  language_code,
  filter: { topic: "conversation", tags: [], lang: languageNames[language_code] },
});

const greetings = book(
  "CEN01",
  1,
  "英文會話：從打招呼到約吃飯",
  "選一個角色，把對話說完。",
);
const shortEnglish = book(
  "CEN02",
  1,
  "英文短句：十個場面，一句就夠",
  "趕時間的時候，先學會最有用的那一句。",
);
const tokyo = book(
  "CJA01",
  6,
  "日語會話：東京的一個週末",
  "問路、點餐、搭電車，跟著主角走一遍。",
);
const seoulCafe = book(
  "CKO01",
  7,
  "韓語會話：首爾咖啡館",
  "點一杯咖啡，也認識一個新朋友。",
);

const banner = (id: number, picture: string, paramsData: Product): BannerItem => ({
  id,
  imageUrl: `${storage}/pictures/promotions/${picture}.jpg`,
  destination: "conversation",
  paramsData,
});

const overview = (code: LanguageCode, ...products: Product[]): TopicContent => ({
  topic: { id: languageNames[code], name: languageNames[code] },
  headerMoreToShow: true,
  products,
});

/** Stands in when the service can't be reached. */
export const builtInHome: ConversationHomeData = {
  daily: {
    conversation: {
      conversation: "Could you hold the elevator, please?",
      conversation_ch: "可以幫我擋一下電梯嗎？",
      audio_url: `${storage}/samples/conversations/5c22a14ebe04.mp3`,
    },
  },
  newArrival: [
    {
      headerMoreToShow: true,
      moreProductToShow: true,
      products: [shortEnglish, greetings, tokyo, seoulCafe],
    },
  ],
  adList1: {
    composite: [
      banner(1, "wide/weekend", tokyo),
      banner(2, "wide/hello", greetings),
      banner(3, "wide/cafe", seoulCafe),
    ],
    flat: [banner(1, "flat/small-talk", shortEnglish)],
  },
  adList2: [
    {
      video_text: "聽見英文的節奏：重音對了，句子就聽得懂",
      video_url: `${storage}/samples/KIVTEST000001.mp4`,
      video_cover_image: `${storage}/pictures/stills/KIVTEST000001.jpg`,
      playtime: 24,
      finish_type: "kiv_book",
      book_code: "KIVTEST000001",
    },
  ],
  productOverview: [
    overview(1, shortEnglish, greetings),
    overview(6, tokyo),
    overview(7, seoulCafe),
  ],
};
