import type { Round } from "../types";
import { textQuestion } from "../writing";

export const secondRound: Round = {
  name: "第二回",
  items: [
    textQuestion({
      code: "101",
      part: "PART 5",
      article:
        "The hotel offers a free shuttle bus to the airport, ------- runs every thirty minutes.",
      chinese: "這家飯店提供前往機場的免費接駁車，每三十分鐘一班。",
      options: [
        ["it", "它", "it 不能連接兩個句子；逗號前後各有一個動詞，需要連接的字。"],
        [
          "which",
          "（關係代名詞，指接駁車）",
          "正確。which 代替前面的 bus，當 runs 的主詞，同時把兩句連起來。",
        ],
        ["that", "（關係代名詞）", "that 不能放在逗號後面引導補充說明的子句。"],
        ["where", "在那裡", "where 後面要有自己的主詞，這裡緊接著就是動詞 runs。"],
      ],
      tests: { kind: "pronoun", subject: "travel", ability: "grammar" },
      answer: "B",
      notes: [
        "逗號加 which 是順便補充：拿掉這一段，句子仍然完整。",
        "run 除了「跑」，也說車、船「行駛」：The bus runs until midnight.（公車開到半夜。）",
      ],
    }),
  ],
};
