/*
 * Supplies PART 6 of the round: one staff letter with four numbered blanks, and a question for
 * each blank. The blanks are marks inside the text itself, and a question belongs to its blank by
 * carrying the same number as its code. The round places the result behind an introduction that
 * tells the learner to touch a blank, so the marks and codes are what tie text and choices
 * together.
 */
import { clozes } from "../../writing/reading";

/**
 * Each mark from 【131】 to 【134】 stands in both article and chinese, so renumbering a question
 * means changing three places. The translation leaves the blanks open, unlike that of a PART 5
 * sentence, and so doesn't reveal the answers. 134 takes a whole sentence and depends on what
 * follows it: "reserve one" needs a noun that can be reserved, and only the option about spaces
 * supplies it. Editing that next sentence can undo the answer, just as dropping "next Monday"
 * would weaken the reason against "parked" in 131.
 */
export const part6 = clozes("PART 6", [
  {
    article:
      "To: All staff\nFrom: Dana Wells\nSubject: Bicycle parking\n\nStarting next Monday, employees 【131】 their bicycles in the new shed behind Building C. The shed is locked day and night, but you can 【132】 it with your staff card.\n\nPlease do not leave bicycles at the main entrance any longer. They block the way for 【133】 in wheelchairs.\n\n【134】 Just write to me by Friday, and I will reserve one for you.\n\nThank you,\nDana Wells",
    chinese:
      "收件人：全體員工\n寄件人：黛娜・威爾斯\n主旨：腳踏車停放\n\n從下星期一起，員工【131】把腳踏車停在 C 棟後面的新車棚。車棚日夜上鎖，但是可以用員工卡【132】。\n\n請不要再把腳踏車停在大門口，這會擋住坐輪椅的【133】。\n\n【134】星期五以前寫信給我，我就幫你保留一個。\n\n謝謝\n黛娜・威爾斯",
    questions: [
      {
        code: "131",
        options: [
          [
            "parked",
            "停放了（過去）",
            "從下星期一（next Monday）開始，是未來的事，不能用過去式。",
          ],
          ["can park", "可以停放", "正確。公告說的是從下星期一起可以做的事。"],
          ["have parked", "已經停放", "車棚下星期一才開放，還沒有人停過。"],
          ["parking", "停放（分詞）", "句子還沒有動詞，parking 不能單獨當動詞。"],
        ],
        answer: "B",
        tests: { kind: "verbForm", subject: "staff", ability: "grammar" },
        notes: ["starting＋時間是「從……起」，在公告裡很常見。"],
      },
      {
        code: "132",
        options: [
          ["repair", "修理", "車棚沒有壞，卡片也不能用來修理。"],
          ["measure", "測量", "員工卡不是用來測量的。"],
          ["open", "打開", "正確。前面說車棚上鎖，but 後面說怎樣進去：用員工卡打開。"],
          ["borrow", "借用", "車棚不能借走，這裡說的是上鎖以後怎麼進去。"],
        ],
        answer: "C",
        tests: { kind: "wordChoice", subject: "office", ability: "vocabulary" },
        notes: ["but 的前後相反：locked（上鎖）的相反是 open（打開）。"],
      },
      {
        code: "133",
        options: [
          ["visitors", "訪客", "正確。for 後面需要名詞，坐輪椅的是人。"],
          ["visiting", "拜訪（分詞）", "拜訪這個動作不能坐輪椅，這裡需要表示人的名詞。"],
          ["visits", "拜訪（複數名詞）", "visits 是一次次的拜訪，不是人。"],
          ["visited", "拜訪過", "介系詞 for 後面不能接過去式。"],
        ],
        answer: "A",
        tests: { kind: "wordForm", subject: "office", ability: "grammar" },
        notes: [
          "字尾 -or、-er 常表示人：visitor（訪客）、inspector（檢查員）、manager（經理）。",
        ],
      },
      {
        code: "134",
        options: [
          [
            "The entrance was painted last year.",
            "大門去年粉刷過。",
            "後面說「保留一個」，大門不能保留。",
          ],
          [
            "Cycling is good for your health.",
            "騎車有益健康。",
            "後面的 one 找不到指的是什麼。",
          ],
          [
            "The bus stops right in front of Building C.",
            "公車就停在 C 棟前面。",
            "後面說「保留一個」，公車不能保留。",
          ],
          [
            "Some spaces are wide enough for cargo bikes.",
            "有些車位夠寬，可以停載貨腳踏車。",
            "正確。後面的 reserve one 指的就是保留一個這樣的車位（space）。",
          ],
        ],
        answer: "D",
        tests: { kind: "missingSentence", subject: "staff", ability: "reasoning" },
        notes: [
          "插入句子時，看後一句的代名詞（one、it、they）指什麼：它就在要填的句子裡。",
        ],
      },
    ],
  },
]);
