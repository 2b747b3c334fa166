/*
 * Holds the ten gap sentences of this round's PART 5, numbered 101 to 110, as plain data handed to
 * textQuestions when the module loads. The learner's whole feedback lives here: each option
 * carries its own Chinese gloss and the reason it fits or fails, so sentence, options, answer and
 * reasons have to change together. The result is spread into the round right after the
 * introduction of part 5, which promises one missing word or phrase per sentence. Array order is
 * therefore the order of the questions in the round.
 */
import { textQuestions } from "../../writing/reading";

/**
 * The answer letter counts positions in options, A being the first: in 101 "demonstration" stands
 * third, so the answer is C, and the reason that opens with 正確 is also the third. Reordering
 * options without moving the letter marks a wrong word as right. The chinese field translates the
 * completed sentence, so it gives the answer away and must be rewritten with it. Reasons quote
 * clues from the sentence: 102 needs Friday to be a point in time, 104 needs "still", 108 needs
 * "than". Only 101 has a lesson; the other entries do without that field.
 */
export const part5 = textQuestions("PART 5", [
  {
    code: "101",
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
    answer: "C",
    tests: { kind: "wordForm", subject: "office", ability: "grammar" },
    lesson: { video: "word-endings", picture: "word-endings" },
    notes: [
      "看到「冠詞＋形容詞＋空格＋介系詞」，先找名詞。",
      "字尾 -tion 幾乎都是名詞：presentation（簡報）、registration（登記）、reservation（預訂）。",
    ],
  },
  {
    code: "102",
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
    answer: "A",
    tests: { kind: "preposition", subject: "business", ability: "grammar" },
    notes: [
      "辦公室信件常見的期限說法：by Friday（最晚星期五）、by the end of the month（最晚月底）、no later than 5 P.M.（不晚於下午五點）。",
    ],
  },
  {
    code: "103",
    article:
      "The online survey received an ------- response: more than 2,000 customers replied on the first day.",
    chinese: "這份線上問卷的迴響極為熱烈：第一天就有兩千多位顧客回覆。",
    options: [
      ["urban", "都市的", "urban 說的是地區，不能形容回覆的多少。"],
      [
        "overwhelming",
        "極為熱烈的",
        "正確。冒號後面說明了原因：一天就有兩千多人回覆，數量多得驚人。",
      ],
      ["empty", "空的", "有兩千多人回覆，和「空的」正好相反。"],
      ["outdated", "過時的", "第一天就收到的回覆，不會是過時的。"],
    ],
    answer: "B",
    tests: { kind: "wordChoice", subject: "business", ability: "reading" },
    notes: ["冒號後面常常是線索：先看它怎麼說明，再回頭選字。"],
  },
  {
    code: "104",
    article:
      "------- the printer had been repaired twice, it still stopped working during the presentation.",
    chinese: "雖然印表機修理過兩次，它還是在簡報途中停擺了。",
    options: [
      ["Because", "因為", "修理過不會是停擺的原因；still（還是）說明前後意思相反。"],
      [
        "Despite",
        "儘管",
        "意思合適，但 despite 是介系詞，後面只能接名詞，不能接有主詞和動詞的句子。",
      ],
      ["Unless", "除非", "unless 說的是條件，這裡說的是已經發生的兩件事。"],
      [
        "Although",
        "雖然",
        "正確。although 後面接完整的句子，前後意思相反：修過了，還是壞。",
      ],
    ],
    answer: "D",
    tests: { kind: "connective", subject: "office", ability: "reasoning" },
    notes: [
      "同樣是「儘管」：although＋句子，despite＋名詞。Despite two repairs, it stopped working.（儘管修了兩次，它還是停擺了。）",
    ],
  },
  {
    code: "105",
    article:
      "Employees who wish to use the new garage must register ------- vehicles by June 1.",
    chinese: "想使用新停車場的員工，必須在六月一日以前登記自己的車輛。",
    options: [
      ["they", "他們（主格）", "they 只能當主詞，不能放在名詞 vehicles 前面。"],
      ["them", "他們（受格）", "them 本身就是受詞，後面不能再接 vehicles。"],
      ["their", "他們的", "正確。名詞 vehicles 前面要用所有格，指員工自己的車。"],
      [
        "themselves",
        "他們自己",
        "themselves 不能修飾名詞；「他們自己的車」是 their own vehicles。",
      ],
    ],
    answer: "C",
    tests: { kind: "pronoun", subject: "staff", ability: "grammar" },
    notes: [
      "空格後面緊接名詞，又沒有冠詞時，先想到所有格：my、your、his、her、its、our、their。",
    ],
  },
  {
    code: "106",
    article:
      "Sales of bicycle helmets have risen ------- since the new safety law took effect.",
    chinese: "自從新的安全法規生效以來，自行車安全帽的銷量穩定上升。",
    options: [
      [
        "steady",
        "穩定的（形容詞）",
        "這裡要說明「怎樣上升」，形容詞不能修飾動詞 risen。",
      ],
      ["steadily", "穩定地（副詞）", "正確。副詞修飾動詞 have risen，說明上升的方式。"],
      ["steadiness", "穩定（名詞）", "rise 是不及物動詞，後面不能直接接名詞當受詞。"],
      ["steadied", "使穩定（過去式）", "句中已有動詞 have risen，不能再加一個動詞。"],
    ],
    answer: "B",
    tests: { kind: "wordForm", subject: "business", ability: "grammar" },
    notes: [
      "報告裡說明增減的副詞：steadily（穩定地）、sharply（急遽地）、slightly（稍微）、gradually（逐漸地）。",
    ],
  },
  {
    code: "107",
    article: "The quarterly report ------- to all department heads yesterday morning.",
    chinese: "季度報告已在昨天早上寄給所有部門主管。",
    options: [
      ["sent", "寄出（過去式）", "報告不會自己寄東西；少了 was，句子就變成主動。"],
      ["is sending", "正在寄", "yesterday 是過去，而且報告是被寄的，不能用主動。"],
      [
        "has sent",
        "已經寄了",
        "這是主動語態；has sent 也不和 yesterday 這種過去的時間一起用。",
      ],
      ["was sent", "被寄出", "正確。報告是「被寄」的，時間是昨天，所以用過去式的被動。"],
    ],
    answer: "D",
    tests: { kind: "verbForm", subject: "office", ability: "grammar" },
    notes: ["先問主詞會不會自己做這個動作。不會，就用 be 動詞加過去分詞。"],
  },
  {
    code: "108",
    article: "The Riverside branch is ------- to the train station than our main office.",
    chinese: "河濱分行比我們總公司離火車站更近。",
    options: [
      ["closer", "更近", "正確。後面有 than（比），用比較級 closer。"],
      ["closest", "最近", "最高級是在三個以上之中選一個，後面不接 than。"],
      ["closely", "密切地", "closely 是副詞，說的是「仔細、密切」，不是距離。"],
      [
        "as close",
        "一樣近",
        "as close 要配 as：as close to the station as our main office。",
      ],
    ],
    answer: "A",
    tests: { kind: "wordForm", subject: "travel", ability: "grammar" },
    notes: ["看到 than 就找比較級；看到 as 就找另一個 as。"],
  },
  {
    code: "109",
    article:
      "Mr. Ortega suggested ------- the meeting until everyone has returned from vacation.",
    chinese: "奧爾特加先生建議把會議延到所有人休假回來以後。",
    options: [
      [
        "postpone",
        "延期（原形）",
        "同一個子句裡已有動詞 suggested，後面不能直接接原形動詞。",
      ],
      [
        "postponing",
        "延期（動名詞）",
        "正確。suggest 後面的動作用動名詞，它還能帶受詞 the meeting。",
      ],
      [
        "to postpone",
        "延期（不定詞）",
        "suggest 後面不接 to 加動詞；可以這樣用的是 decide、plan、want。",
      ],
      [
        "postponement",
        "延期（名詞）",
        "名詞後面不能直接接受詞，要說 the postponement of the meeting。",
      ],
    ],
    answer: "B",
    tests: { kind: "verbForm", subject: "office", ability: "grammar" },
    notes: [
      "後面接動名詞的常見動詞：suggest（建議）、consider（考慮）、avoid（避免）、finish（完成）、enjoy（喜歡）。",
    ],
  },
  {
    code: "110",
    article:
      "Guests who lose their room key may request a ------- at the front desk at no extra cost.",
    chinese: "遺失房間鑰匙的房客，可以到櫃檯免費補領一把。",
    options: [
      ["destination", "目的地", "在櫃檯不能「索取」目的地，和鑰匙也沒有關係。"],
      ["reservation", "預訂", "房客已經住進來了，掉了鑰匙不需要再訂房。"],
      ["profession", "職業", "職業和遺失的鑰匙沒有關係。"],
      [
        "replacement",
        "替換品",
        "正確。東西不見了或壞了，用來代替的那一個就是 replacement。",
      ],
    ],
    answer: "D",
    tests: { kind: "wordChoice", subject: "travel", ability: "vocabulary" },
    notes: [
      "at no extra cost（不另收費）和 free of charge（免費）意思相同，常出現在飯店和商店的告示上。",
    ],
  },
]);
