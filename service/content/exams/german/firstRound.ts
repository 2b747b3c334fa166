import type { Round } from "../types";
import { textQuestion } from "../writing";

export const firstRound: Round = {
  name: "第一回",
  items: [
    textQuestion({
      code: "1",
      part: "Grammatik",
      article: "Ich ______ seit drei Jahren in Berlin.",
      chinese: "我在柏林住了三年了。",
      options: [
        ["wohnst", "（你）住", "wohnst 配主詞 du。"],
        ["wohnt", "（他、她）住", "wohnt 配主詞 er、sie、es 或 ihr。"],
        ["wohne", "（我）住", "正確。主詞是 ich，動詞字尾是 -e。"],
        ["wohnen", "（我們、他們）住", "wohnen 配主詞 wir、sie 或尊稱 Sie。"],
      ],
      tests: { kind: "verbForm", subject: "home", ability: "grammar" },
      answer: "3",
      notes: [
        "seit 加時間，說的是開始到現在還在做的事：中文說「住了三年」，德語用現在式。",
      ],
    }),
    textQuestion({
      code: "2",
      part: "Grammatik",
      article: "Wir fahren morgen ______ dem Zug nach Hamburg.",
      chinese: "我們明天搭火車去漢堡。",
      options: [
        [
          "mit",
          "用；搭乘",
          "正確。搭什麼交通工具，用 mit 加第三格：mit dem Zug、mit dem Bus。",
        ],
        ["bei", "在……那裡", "bei 說的是在誰那裡或在什麼旁邊，不是交通方式。"],
        ["aus", "從……裡出來", "aus 是從裡面出來，例如 aus dem Zug steigen（下火車）。"],
        ["zu", "到……去", "zu 是前往的目標，而句子裡的目的地是 nach Hamburg。"],
      ],
      tests: { kind: "preposition", subject: "travel", ability: "grammar" },
      answer: "1",
      notes: ["走路去不用 mit：zu Fuß gehen。"],
    }),
  ],
};
