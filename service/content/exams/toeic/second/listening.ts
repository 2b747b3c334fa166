/*
 * Assembles the listening half of a round from four groups, one for each kind of recording:
 * pictures, single questions, conversations and talks. Each group is built by its own helper from
 * spoken English, Chinese translations and reasons, then all are merged into one exported list
 * with the spoken introductions between them. Those introductions tell the learner how many
 * statements, responses, speakers and questions to expect, so the shape of the data must keep to
 * what they announce. Codes rise through the groups but leave gaps between them.
 */
import {
  conversations,
  pictureQuestions,
  talks,
  threeResponses,
} from "../../writing/listening";
import { introductions } from "../introductions";

/**
 * Four statements per picture, as the PART 1 introduction says, read by the one voice named in the
 * entry. The reasons describe what the picture shows: full shelves and no people for "bookshelf",
 * a boat on water with mountains and no bridge for "sailboat". Swapping a picture key therefore
 * means checking all four reasons again. The answer letter counts from the first option, so D in
 * question 1 is the line about books on the shelves.
 */
const photographs = pictureQuestions("PART 1", [
  {
    code: "1",
    picture: "bookshelf",
    voice: "man",
    options: [
      [
        "Some books are lying on the floor.",
        "有些書放在地板上。",
        "書都在架子上，地板上沒有書。",
      ],
      ["The shelves are being painted.", "架子正在上漆。", "圖裡沒有人在做事。"],
      ["A woman is reading a newspaper.", "一位女士正在看報紙。", "圖裡沒有人。"],
      [
        "Books are lined up on the shelves.",
        "書整齊地排在架子上。",
        "正確。兩層架子上都排滿了書。",
      ],
    ],
    answer: "D",
    tests: { kind: "picture", subject: "office", ability: "listening" },
    notes: ["are being painted 是「有人正在漆」；圖裡沒有人，就不會是它。"],
  },
  {
    code: "2",
    picture: "sailboat",
    voice: "woman",
    options: [
      [
        "Passengers are getting on a train.",
        "乘客正在上火車。",
        "圖裡是水面，沒有火車。",
      ],
      [
        "A boat is sailing in front of some mountains.",
        "一艘船在山前航行。",
        "正確。帆船在水上，後面是山。",
      ],
      ["Some people are swimming near the shore.", "有些人在岸邊游泳。", "水裡沒有人。"],
      ["A bridge crosses the river.", "一座橋橫跨河流。", "圖裡沒有橋。"],
    ],
    answer: "B",
    tests: { kind: "picture", subject: "travel", ability: "listening" },
    notes: ["sail 原來是「帆」，當動詞時，任何船的航行都可以用它。"],
  },
]);

/**
 * PART 2 has three options, not four, so an answer can only be A, B or C. The asked triple holds
 * speaker, English and Chinese, and voice names who reads the responses; the two differ in each
 * entry, so the learner can tell question from reply. Wrong responses answer another question word
 * or play on sound: in 8 "chairperson" echoes "chairs", and in 9 "close" means near. Rewording a
 * question can remove the trap that its reasons and notes explain.
 */
const questionsAndResponses = threeResponses("PART 2", [
  {
    code: "7",
    asked: ["woman", "How long is the flight to Tokyo?", "飛到東京要多久？"],
    voice: "man",
    options: [
      ["At gate twelve.", "在 12 號登機門。", "這回答的是「在哪裡登機」。"],
      [
        "It was last week.",
        "是上星期的事。",
        "這回答的是「什麼時候」，而且問的是要飛多久。",
      ],
      ["About three hours.", "大約三小時。", "正確。How long 問時間的長短。"],
    ],
    answer: "C",
    tests: { kind: "response", subject: "travel", ability: "listening" },
    notes: ["How long 問多久，How often 問多常，How far 問多遠。"],
  },
  {
    code: "8",
    asked: ["man", "Have you tried the new office chairs?", "你試坐過新的辦公椅了嗎？"],
    voice: "woman",
    options: [
      [
        "Yes, they're very comfortable.",
        "試過了，很舒服。",
        "正確。說試過了，還說出感想。",
      ],
      [
        "She's the chairperson.",
        "她是主席。",
        "chairperson 是主席，只是聽起來和 chairs 相近。",
      ],
      ["At the end of the hall.", "在走廊盡頭。", "這回答的是「在哪裡」。"],
    ],
    answer: "A",
    tests: { kind: "response", subject: "office", ability: "listening" },
    notes: ["聽起來相近的字（chairs、chairperson）多半是陷阱。"],
  },
  {
    code: "9",
    asked: ["woman", "Why is the parking lot closed?", "停車場為什麼關閉？"],
    voice: "man",
    options: [
      ["Until six o'clock.", "到六點。", "這回答的是「關到什麼時候」。"],
      [
        "Because it's being repaired.",
        "因為正在整修。",
        "正確。Why 問原因，回答說出了原因。",
      ],
      [
        "No, it's quite close.",
        "不，很近。",
        "這裡的 close 是「近」，不是「關閉」，而且 Why 的問題不能用 No 回答。",
      ],
    ],
    answer: "B",
    tests: { kind: "response", subject: "travel", ability: "listening" },
    notes: ["close 當動詞念 /kloʊz/（關），當形容詞念 /kloʊs/（近）。"],
  },
]);

/**
 * The narrator's first line speaks the numbers 32 through 34, in English and in Chinese, so
 * changing the codes means changing that line too. The numbers in the dialogue are planted as
 * wrong choices for 33: four is the first booking, two colleagues make six, seven has no table for
 * six, and eight is the time the man accepts, hence D. The speakers matter as well, since the
 * questions say "the man" and "the woman" and must match the voice on each line.
 */
const shortConversations = conversations("PART 3", [
  {
    lines: [
      [
        "narrator",
        "Questions 32 through 34 refer to the following conversation.",
        "第 32 到 34 題，請聽以下對話。",
      ],
      ["woman", "Good afternoon, Blue Lantern Restaurant.", "午安，藍燈籠餐廳。"],
      [
        "man",
        "Hello. I booked a table for four at seven this evening. My name is Grant. Two more colleagues would like to join us. Is that possible?",
        "你好，我訂了今晚七點四個人的位子，我姓格蘭特。有兩位同事也想一起來，可以嗎？",
      ],
      [
        "woman",
        "Let me check. We don't have a table for six at seven, but there's one at eight.",
        "我看一下。七點沒有六個人的桌子，不過八點有一張。",
      ],
      [
        "man",
        "Eight is fine. One more thing: one of us doesn't eat meat.",
        "八點可以。還有一件事：我們有一個人不吃肉。",
      ],
      [
        "woman",
        "That's no problem. I'll email you our vegetarian menu.",
        "沒問題。我把素食菜單用電子郵件寄給你。",
      ],
    ],
    questions: [
      {
        code: "32",
        question: "Why is the man calling?",
        chinese: "男士為什麼打電話？",
        options: [
          [
            "To bring more guests",
            "想多帶幾個人",
            "正確。原來訂四個人，還有兩位同事要來。",
          ],
          ["To cancel a reservation", "取消訂位", "他仍然要來，只是人數變多。"],
          ["To apply for a job", "應徵工作", "對話裡沒有提到工作機會。"],
          ["To order food to take home", "點外帶的食物", "他們要在餐廳用餐。"],
        ],
        answer: "A",
        tests: { kind: "mainIdea", subject: "food", ability: "listening" },
        notes: ["a table for four 是「四個人的位子」。"],
      },
      {
        code: "33",
        question: "What time will the group eat?",
        chinese: "這群人幾點用餐？",
        options: [
          ["At four", "四點", "四是原來的人數，不是時間。"],
          ["At six", "六點", "六是現在的人數。"],
          ["At seven", "七點", "七點沒有六個人的桌子。"],
          ["At eight", "八點", "正確。男士說 Eight is fine。"],
        ],
        answer: "D",
        tests: { kind: "detail", subject: "food", ability: "listening" },
        notes: ["對話裡的時間常常會改：以最後同意的為準。"],
      },
      {
        code: "34",
        question: "What will the woman send to the man?",
        chinese: "女士會寄什麼給男士？",
        options: [
          ["A map", "地圖", "沒有提到地圖。"],
          ["A bill", "帳單", "還沒用餐，不會有帳單。"],
          ["A menu", "菜單", "正確。她說 I'll email you our vegetarian menu。"],
          ["A coupon", "優惠券", "沒有提到優惠。"],
        ],
        answer: "C",
        tests: { kind: "nextStep", subject: "food", ability: "listening" },
        notes: ["email 也可以當動詞：email you＝send you by email。"],
      },
    ],
  },
]);

/**
 * One speaker gives the whole talk after the narrator has announced questions 71 through 73. The
 * usual opening time in 73 is never spoken and has to be worked out: tomorrow the store opens at
 * ten, an hour later than usual, so 10 − 1 = 9 and the answer is C. Changing either figure shifts
 * the answer and the reasons that count hours from ten. The table and the sofa are the only clue
 * for 71, so they can't be swapped for other goods freely.
 */
const shortTalks = talks("PART 4", [
  {
    lines: [
      [
        "narrator",
        "Questions 71 through 73 refer to the following announcement.",
        "第 71 到 73 題，請聽以下廣播。",
      ],
      [
        "man",
        "Attention, shoppers. Our store will close in thirty minutes. Please take your items to the checkout. If you have chosen something heavy, such as a table or a sofa, our staff in green jackets will be happy to carry it to your car. Tomorrow is a public holiday, so we will open at ten, an hour later than usual. Thank you for shopping with us.",
        "各位顧客請注意。本店將在三十分鐘後打烊，請把要買的東西帶到收銀臺。如果您選了桌子或沙發之類的重物，穿綠色外套的店員很樂意幫您搬到車上。明天是國定假日，我們十點開門，比平常晚一小時。謝謝光臨。",
      ],
    ],
    questions: [
      {
        code: "71",
        question: "Where is the announcement being made?",
        chinese: "這是在哪裡的廣播？",
        options: [
          [
            "At a train station",
            "火車站",
            "廣播的對象是購物的人（shoppers），不是乘客。",
          ],
          ["In a furniture store", "家具店", "正確。店裡賣桌子和沙發。"],
          ["In a clothing store", "服飾店", "綠色外套是店員穿的，不是賣的東西。"],
          ["At a car repair shop", "修車廠", "車子是顧客的，只是要把東西搬上去。"],
        ],
        answer: "B",
        tests: { kind: "place", subject: "shopping", ability: "listening" },
        notes: ["地點很少直接說出來：聽例子（a table or a sofa）就能推出來。"],
      },
      {
        code: "72",
        question: "What can the staff in green jackets do?",
        chinese: "穿綠色外套的店員可以做什麼？",
        options: [
          ["Carry heavy items", "搬重物", "正確。他們會把重物搬到車上。"],
          ["Repair a sofa", "修理沙發", "沙發是新買的，沒有提到修理。"],
          ["Wash cars", "洗車", "他們只是把東西搬到車上。"],
          ["Wrap presents", "包裝禮物", "沒有提到禮物。"],
        ],
        answer: "A",
        tests: { kind: "detail", subject: "shopping", ability: "listening" },
        notes: ["such as 是「例如」：後面的例子幫你聽懂前面的字。"],
      },
      {
        code: "73",
        question: "What time does the store usually open?",
        chinese: "這家店平常幾點開門？",
        options: [
          ["At 7 A.M.", "早上七點", "比十點早三小時，廣播說的是一小時。"],
          ["At 8 A.M.", "早上八點", "比十點早兩小時，廣播說的是一小時。"],
          [
            "At 9 A.M.",
            "早上九點",
            "正確。明天十點開門，比平常晚一小時，所以平常是九點。",
          ],
          ["At 10 A.M.", "早上十點", "十點是明天假日的時間。"],
        ],
        answer: "C",
        tests: { kind: "inference", subject: "shopping", ability: "reasoning" },
        notes: ["usually（平常）和 tomorrow（明天）不同時，多半要算一算。"],
      },
    ],
  },
]);

/**
 * The groups are constants and must be declared above this list, because it reads them while the
 * module loads. Each introduction stands directly before its own group; the general one comes
 * first, since it explains the pauses that apply to all four parts.
 */
export const listening = [
  introductions.listening,
  introductions.part1,
  ...photographs,
  introductions.part2,
  ...questionsAndResponses,
  introductions.part3,
  ...shortConversations,
  introductions.part4,
  ...shortTalks,
];
