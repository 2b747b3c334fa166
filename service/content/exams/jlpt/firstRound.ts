import type { Round } from "../types";
import { textQuestion } from "../writing";

export const firstRound: Round = {
  name: "第一回",
  items: [
    textQuestion({
      code: "1",
      part: "言語知識もんだい1",
      article: "《父-ちち》は《毎朝-まいあさ》、〔新聞〕を《読-よ》みます。",
      chinese: "爸爸每天早上看報紙。",
      options: [
        ["しんぶん", "報紙", "正確。新讀「しん」，聞讀「ぶん」。"],
        ["しんもん", "（沒有這個讀法）", "聞在少數詞裡讀「もん」，報紙這個詞不這樣讀。"],
        ["しぶん", "（沒有這個讀法）", "少了「ん」：新的音是「しん」，兩拍。"],
        ["しんふん", "（沒有這個讀法）", "聞讀濁音「ぶん」，不讀清音「ふん」。"],
      ],
      tests: { kind: "kanjiReading", subject: "home", ability: "vocabulary" },
      answer: "1",
      notes: ["同樣有「新」的詞：新年（しんねん）新年、新幹線（しんかんせん）新幹線。"],
    }),
    textQuestion({
      code: "21",
      part: "讀解もんだい1",
      article:
        "きのう、《友-とも》だち（　　）いっしょに《映画-えいが》を《見-み》ました。",
      chinese: "昨天和朋友一起看了電影。",
      options: [
        ["に", "給；在", "に 表示對象或時間，不能和「いっしょに」一起說「和誰」。"],
        ["を", "（標示受詞）", "受詞是「映画」，朋友不是被看的東西。"],
        ["と", "和", "正確。「人＋と＋いっしょに」表示「和某人一起」。"],
        ["へ", "往", "へ 表示移動的方向，例如「学校へ行きます」。"],
      ],
      tests: { kind: "particle", subject: "leisure", ability: "grammar" },
      answer: "3",
      notes: ["一個人做的時候說「ひとりで」，不說「ひとりと」。"],
    }),
  ],
};
