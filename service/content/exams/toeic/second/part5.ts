/*
 * Provides five PART 5 gap sentences as data for textQuestions, on relative pronouns, causes, word
 * forms, tenses and travel vocabulary. Each entry keeps the sentence, its full translation, four
 * explained options and the letter of the right one side by side, so that an edit to one can be
 * checked against the rest. Codes start at 101 as in the first round's part 5, so a code
 * identifies a question only within its own set.
 */
import { textQuestions } from "../../writing/reading";

/**
 * Small details of a sentence decide which option is right. In 101 the comma before the gap rules
 * out "that"; without it both "that" and "which" could be defended. In 102 the gap is followed by
 * the bare noun "renovations", which excludes "because" and "although". In 104 "arrived" sets a
 * past moment and the cleaning came earlier, so only "had cleaned" fits, the fourth option and
 * therefore D. In 105 the delayed first flight and "to Oslo" point to "connection". Keep these
 * clues when rewording, or rewrite the reasons that rely on them.
 */
export const part5 = textQuestions("PART 5", [
  {
    code: "101",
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
    answer: "B",
    tests: { kind: "pronoun", subject: "travel", ability: "grammar" },
    notes: [
      "逗號加 which 是順便補充：拿掉這一段，句子仍然完整。",
      "run 除了「跑」，也說車、船「行駛」：The bus runs until midnight.（公車開到半夜。）",
    ],
  },
  {
    code: "102",
    article: "The cafeteria will be closed ------- renovations until the end of March.",
    chinese: "員工餐廳因為整修，將關閉到三月底。",
    options: [
      ["because", "因為", "because 後面要接句子；接名詞時要說 because of。"],
      ["although", "雖然", "although 後面也要接句子，而且整修和關閉並不相反。"],
      ["due to", "由於", "正確。due to 後面接名詞 renovations，說明關閉的原因。"],
      ["in order", "為了", "in order 後面要接 to 加動詞，不能接名詞。"],
    ],
    answer: "C",
    tests: { kind: "preposition", subject: "office", ability: "grammar" },
    notes: ["說原因：because＋句子；because of、due to＋名詞。"],
  },
  {
    code: "103",
    article:
      "All visitors must keep their badges ------- at all times while they are inside the factory.",
    chinese: "所有訪客在工廠內，必須隨時讓識別證保持在看得見的地方。",
    options: [
      [
        "visible",
        "看得見的（形容詞）",
        "正確。keep＋受詞＋形容詞，意思是「讓……保持某種狀態」。",
      ],
      [
        "visibly",
        "明顯地（副詞）",
        "這裡說的是識別證的狀態，不是 keep 的方式，所以不用副詞。",
      ],
      ["vision", "視力（名詞）", "識別證不是視力，名詞放在這裡意思不通。"],
      [
        "visibility",
        "能見度（名詞）",
        "識別證本身不是能見度；要說明它的狀態，用形容詞。",
      ],
    ],
    answer: "A",
    tests: { kind: "wordForm", subject: "business", ability: "grammar" },
    notes: [
      "同樣的句型：keep the door open（讓門開著）、keep the documents safe（妥善保管文件）。",
    ],
  },
  {
    code: "104",
    article: "By the time the inspectors arrived, the staff ------- the whole kitchen.",
    chinese: "檢查人員到達的時候，員工已經把整個廚房打掃好了。",
    options: [
      ["cleans", "打掃（現在式）", "arrived 是過去的事，現在式和它對不上。"],
      ["will clean", "將會打掃", "未來式不能和過去的 arrived 放在一起。"],
      ["has cleaned", "已經打掃了", "現在完成式說的是到現在為止，不是到過去某一刻為止。"],
      [
        "had cleaned",
        "（在那之前）已經打掃了",
        "正確。兩件過去的事，先發生的用 had 加過去分詞：先打掃好，檢查人員才到。",
      ],
    ],
    answer: "D",
    tests: { kind: "verbForm", subject: "staff", ability: "grammar" },
    notes: ["By the time＋過去式，主要子句多半用 had＋過去分詞。"],
  },
  {
    code: "105",
    article:
      "Because her first flight was delayed, Ms. Larsen missed her ------- to Oslo and spent the night in Munich.",
    chinese: "因為第一段航班延誤，拉森女士沒趕上飛往奧斯陸的轉機班次，在慕尼黑過了一夜。",
    options: [
      ["luggage", "行李", "行李不是能「趕不上」的班次，也不必因此過夜。"],
      [
        "connection",
        "轉接的班次",
        "正確。第一段飛機晚到，就趕不上接下來的那一班；這一班叫 connection。",
      ],
      ["altitude", "高度", "高度沒有「錯過」的問題，後面也不接 to Oslo。"],
      ["career", "職業生涯", "和航班延誤沒有關係。"],
    ],
    answer: "B",
    tests: { kind: "wordChoice", subject: "travel", ability: "vocabulary" },
    notes: [
      "miss 接交通工具是「沒趕上」：miss the bus（沒趕上公車）、miss a flight（沒趕上飛機）。",
    ],
  },
]);
