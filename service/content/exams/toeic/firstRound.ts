import type { Round } from "../types";
import { textQuestion } from "../writing";

export const firstRound: Round = {
  name: "第一回",
  items: [
    textQuestion({
      code: "101",
      part: "PART 5",
      article:
        "Ms. Tanaka will give a short ------- of the new software at this afternoon's meeting.",
      chinese: "田中女士將在今天下午的會議上簡短示範新軟體。",
      options: [
        ["demonstrate", "示範（動詞）", "原形動詞不能放在形容詞 short 後面。"],
        [
          "demonstrative",
          "感情外露的（形容詞）",
          "兩個形容詞後面沒有名詞，give 就沒有受詞。",
        ],
        [
          "demonstration",
          "示範（名詞）",
          "正確。空格在 a short 之後、of 之前，需要單數名詞；give a demonstration 是「做示範」。",
        ],
        [
          "demonstrated",
          "示範過（過去式）",
          "句中已有動詞 will give，這裡不能再放過去式。",
        ],
      ],
      tests: { kind: "wordForm", subject: "office", ability: "grammar" },
      answer: "C",
      notes: [
        "看到「冠詞＋形容詞＋空格＋介系詞」，先找名詞。",
        "字尾 -tion 幾乎都是名詞：presentation（簡報）、registration（登記）、reservation（預訂）。",
      ],
    }),
    textQuestion({
      code: "102",
      part: "PART 5",
      article:
        "Please submit your travel expenses ------- Friday so that they can be paid with this month's salary.",
      chinese: "請在星期五之前提交差旅費用，以便與本月薪資一起支付。",
      options: [
        ["by", "在……之前", "正確。by 表示最晚的期限：最遲星期五交出，早一點交也可以。"],
        [
          "until",
          "一直到……為止",
          "until 用於持續到某時的動作，例如 wait until Friday；「提交」做一次就完成，不會一直持續。",
        ],
        ["since", "自從……", "since 說的是過去的起點，這裡說的是未來的期限。"],
        [
          "within",
          "在……期間之內",
          "within 後面接一段時間，例如 within three days，不接星期五這樣的時間點。",
        ],
      ],
      tests: { kind: "preposition", subject: "business", ability: "grammar" },
      answer: "A",
      notes: [
        "辦公室信件常見的期限說法：by Friday（最晚星期五）、by the end of the month（最晚月底）、no later than 5 P.M.（不晚於下午五點）。",
      ],
    }),
  ],
};
