import type { Round } from "../types";
import { textQuestion } from "../writing";

export const firstRound: Round = {
  name: "第一回",
  items: [
    textQuestion({
      code: "31",
      part: "句子主題",
      article: "무엇에 대한 이야기입니까?\n오늘은 아주 춥습니다. 저녁에는 눈도 옵니다.",
      chinese: "這段話在說什麼？今天非常冷，晚上還會下雪。",
      options: [
        ["운동", "運動", "句子裡沒有提到任何運動。"],
        ["날씨", "天氣", "正確。춥다（冷）和 눈이 오다（下雪）說的都是天氣。"],
        ["가족", "家人", "句子裡沒有出現任何人。"],
        ["취미", "興趣", "說的是外面的情況，不是喜歡做的事。"],
      ],
      tests: { kind: "mainIdea", subject: "everyday", ability: "reading" },
      answer: "2",
      notes: ["눈 有兩個意思：「雪」和「眼睛」。後面接 오다（來）的時候，是「下雪」。"],
    }),
    textQuestion({
      code: "34",
      part: "填空",
      article: "저는 커피를 좋아합니다. 매일 아침 커피를 (　　　).",
      chinese: "我喜歡咖啡。每天早上都喝咖啡。",
      options: [
        ["읽습니다", "閱讀", "읽다 用於書、報紙等文字。"],
        ["입습니다", "穿", "입다 用於衣服。"],
        ["만납니다", "見面", "만나다 的對象是人。"],
        ["마십니다", "喝", "正確。咖啡是飲料，動詞用 마시다。"],
      ],
      tests: { kind: "wordChoice", subject: "food", ability: "vocabulary" },
      answer: "4",
      notes: ["喝水也用 마시다：물을 마시다。喝湯卻常說 국을 먹다，直譯是「吃湯」。"],
    }),
  ],
};
