/*
 * Holds the written content of reading parts 6 and 7 of one round and hands it to `clozes` and
 * `passageSets`, which turn it into finished pages as the module loads. Both parts share the same
 * way of writing an option: its text, its translation, then the reason it is right or wrong. The
 * two resulting lists are spread into the round, so the order here is the order on screen.
 */
import { clozes, passageSets } from "../../writing/reading";

/**
 * The marks 【131】 and 【132】 stand in the article and in its translation, and each must match the
 * `code` of a question below, because `clozes` passes both texts on unchanged. The page gets the
 * code "131-132" from its first and last question. An answer letter counts the options by
 * position: "C" for 131 is the third, "repaired". Moving an option therefore means changing
 * `answer` too, while the (A) to (D) before the reasons follow by themselves.
 */
export const part6 = clozes("PART 6", [
  {
    article:
      "NOTICE\n\nThe elevator in the east wing will be 【131】 on Thursday morning. Please use the stairs or the elevator in the west wing.\n\nWe are sorry for any 【132】 this may cause.\n\nBuilding Management",
    chinese:
      "公告\n\n東棟的電梯將在星期四早上【131】。請走樓梯，或搭乘西棟的電梯。\n\n造成任何【132】，敬請見諒。\n\n大樓管理處",
    questions: [
      {
        code: "131",
        options: [
          ["repair", "修理（原形）", "be 後面不能直接接原形動詞。"],
          ["repairs", "修理（複數名詞）", "電梯不是「修理」這件事，它是被修理的東西。"],
          ["repaired", "被修理", "正確。電梯是被修的，will be 後面用過去分詞。"],
          ["repairing", "正在修理（主動）", "電梯不會自己去修別的東西。"],
        ],
        answer: "C",
        tests: { kind: "verbForm", subject: "office", ability: "grammar" },
        notes: ["公告常用被動：will be closed（將關閉）、will be cleaned（將清洗）。"],
      },
      {
        code: "132",
        options: [
          ["inconvenience", "不便", "正確。電梯停用會造成不便，公告為此致歉。"],
          ["invention", "發明", "修電梯不會造成發明，也不必道歉。"],
          ["ingredient", "食材", "和電梯沒有關係。"],
          ["interview", "面試", "和電梯沒有關係。"],
        ],
        answer: "A",
        tests: { kind: "wordChoice", subject: "office", ability: "vocabulary" },
        notes: [
          "We are sorry for any inconvenience 是公告結尾的固定說法，可以整句記住。",
        ],
      },
    ],
  },
]);

/**
 * Unlike the cloze text, a page here is split at each "\n", so this advertisement becomes four
 * paragraphs, the first of them bold through its own tags. Keep the same line breaks in the
 * translation so that its paragraphs match.
 */
export const part7 = passageSets("PART 7", [
  {
    pages: [
      {
        text: "<b>Receptionist wanted</b>\nLakeside Dental Clinic is looking for a part-time receptionist, Monday to Friday from 2 to 6 P.M.\nYou will answer the phone, welcome our patients and keep the waiting room tidy. You should be friendly and speak English well. You do not need any experience: Mr. Cole, who has worked at our front desk for ten years, will train you.\nPlease send us your résumé by March 15. We will hold interviews in the week after that.",
        chinese:
          "<b>徵接待人員</b>\n湖畔牙醫診所誠徵兼職接待人員，星期一到星期五，下午二點到六點。\n你要接電話、接待病人，並保持候診室整潔。你需要待人親切，英語流利。不需要經驗：在櫃檯工作十年的柯爾先生會訓練你。\n請在三月十五日以前寄履歷給我們。我們會在之後的那一週面試。",
      },
    ],
    questions: [
      {
        code: "147",
        question: "What is NOT necessary for the job?",
        chinese: "這份工作「不」需要什麼？",
        options: [
          ["Speaking English", "說英語", "廣告說要英語流利（speak English well）。"],
          ["Working in the afternoon", "下午上班", "上班時間是下午二點到六點。"],
          ["Being friendly", "待人親切", "廣告說 You should be friendly。"],
          [
            "Having done similar work",
            "做過類似的工作",
            "正確。廣告說 You do not need any experience，不需要經驗。",
          ],
        ],
        answer: "D",
        tests: { kind: "detail", subject: "staff", ability: "reading" },
        notes: ["題目有 NOT 的時候，把文章裡提到的條件一項一項刪去。"],
      },
      {
        code: "148",
        question: "What is true about Mr. Cole?",
        chinese: "關於柯爾先生，哪一項正確？",
        options: [
          ["He is a dentist.", "他是牙醫。", "他在櫃檯工作，不是牙醫。"],
          [
            "He knows the clinic well.",
            "他很熟悉這間診所。",
            "正確。他在診所的櫃檯工作了十年。",
          ],
          [
            "He is looking for a job.",
            "他在找工作。",
            "找人的是診所，他已經在那裡工作。",
          ],
          [
            "He starts work on March 15.",
            "他三月十五日開始上班。",
            "三月十五日是寄履歷的期限。",
          ],
        ],
        answer: "B",
        tests: { kind: "inference", subject: "staff", ability: "reasoning" },
        notes: ["front desk 是「櫃檯」，receptionist 就是在那裡接待的人。"],
      },
    ],
  },
]);
