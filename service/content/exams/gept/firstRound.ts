import type { Round } from "../types";
import { textQuestion } from "../writing";

export const firstRound: Round = {
  name: "第一回",
  items: [
    textQuestion({
      code: "31",
      part: "Reading Part 1",
      article: "I can't find my keys. Can you help me ______ them?",
      chinese: "我找不到鑰匙。你可以幫我找嗎？",
      options: [
        ["look after", "照顧；看管", "東西還沒找到，沒辦法看管。"],
        ["look for", "尋找", "正確。找不到東西，要請人幫忙「尋找」。"],
        ["look like", "看起來像", "look like 說的是外表，接 them 意思不通。"],
        ["look at", "看著", "鑰匙不見了，就沒有東西可以「看著」。"],
      ],
      tests: { kind: "wordChoice", subject: "everyday", ability: "vocabulary" },
      answer: "B",
      notes: [
        "look for 是找的過程，find 是找到的結果：I looked for my keys, but I didn't find them.（我找了鑰匙，但是沒找到。）",
      ],
    }),
    textQuestion({
      code: "32",
      part: "Reading Part 1",
      article: "My sister ______ the piano every evening after dinner.",
      chinese: "我姊姊每天晚餐後都彈鋼琴。",
      options: [
        ["play", "彈（原形）", "主詞 my sister 是第三人稱單數，動詞要加 s。"],
        ["playing", "彈（現在分詞）", "前面沒有 be 動詞，playing 不能單獨當動詞。"],
        ["is play", "（錯誤的形式）", "is 後面不能接原形動詞。"],
        [
          "plays",
          "彈（第三人稱單數）",
          "正確。every evening 表示習慣，用現在簡單式；主詞是一個人，動詞加 s。",
        ],
      ],
      tests: { kind: "verbForm", subject: "leisure", ability: "grammar" },
      answer: "D",
      notes: [
        "樂器前面加 the，球類前面不加：play the piano（彈鋼琴）、play basketball（打籃球）。",
      ],
    }),
  ],
};
