/*
 * Holds the reading questions that share a longer text: a story with numbered gaps, and pages
 * followed by questions about them. Both kinds put the shared material once at the top of a set
 * and nest the questions under it, each with its own code, options, answer and tags. The reasons
 * and notes quote or count from the shared material, so an edit there reaches every question of
 * the set.
 */
import { clozes, passageSets } from "../writing/reading";

/**
 * The marks 【41】 to 【43】 in the article pair with the codes of the nested questions, so a
 * renumbered question needs its mark changed in the English and in the Chinese. The translation
 * keeps the marks instead of filling the gaps, and so does not give the answers away. The gaps
 * lean on the words around them: "Last Sunday" calls for "went" in 41, the plural "people" for
 * "were" in 42, and the heat as a cause for "so" in 43.
 */
export const readingPart2 = clozes("Reading Part 2", [
  {
    article:
      "Last Sunday, my family 【41】 to the beach. There 【42】 a lot of people, but we found a nice place under a tree. It was very hot, 【43】 we bought some ice cream. We came home in the evening. I was tired but happy.",
    chinese:
      "上星期日，我們一家人【41】海邊。那裡【42】很多人，不過我們在樹下找到一個好地方。天氣很熱，【43】我們買了冰淇淋。我們傍晚才回家。我很累，但是很開心。",
    questions: [
      {
        code: "41",
        options: [
          ["go", "去（原形）", "last Sunday 是過去的時間，動詞要用過去式。"],
          ["goes", "去（第三人稱單數）", "這是現在式，和 last Sunday 對不上。"],
          ["went", "去了", "正確。go 的過去式是 went。"],
          ["going", "去（現在分詞）", "前面沒有 be 動詞，going 不能單獨當動詞。"],
        ],
        answer: "C",
        tests: { kind: "verbForm", subject: "leisure", ability: "grammar" },
        notes: ["常見的不規則過去式：go–went、buy–bought、find–found、come–came。"],
      },
      {
        code: "42",
        options: [
          [
            "were",
            "有（過去、複數）",
            "正確。過去的事，people 是複數，所以用 There were。",
          ],
          ["was", "有（過去、單數）", "people 是複數，不能用 was。"],
          ["are", "有（現在）", "說的是上星期日，要用過去式。"],
          ["had", "擁有", "「某處有」用 there 加 be 動詞，不用 have。"],
        ],
        answer: "A",
        tests: { kind: "verbForm", subject: "leisure", ability: "grammar" },
        notes: ["people 沒有 s，卻是複數：People are …"],
      },
      {
        code: "43",
        options: [
          ["because", "因為", "買冰淇淋不會是天氣熱的原因，前後顛倒了。"],
          ["so", "所以", "正確。天氣熱是原因，買冰淇淋是結果。"],
          ["or", "或者", "兩件事都發生了，不是二選一。"],
          ["if", "如果", "說的是真的發生過的事，不是條件。"],
        ],
        answer: "B",
        tests: { kind: "connective", subject: "food", ability: "grammar" },
        notes: ["英文裡 because 和 so 只用一個，不像中文「因為……所以……」一起用。"],
      },
    ],
  },
]);

export const readingPart3 = passageSets("Reading Part 3", [
  {
    pages: [{ poster: "lunch-menu" }],
    questions: [
      {
        code: "46",
        question: "How much are a sandwich and a glass of milk?",
        chinese: "一個三明治和一杯牛奶多少錢？",
        options: [
          ["NT$25", "25 元", "這只是牛奶的價錢。"],
          ["NT$60", "60 元", "這只是三明治的價錢。"],
          ["NT$75", "75 元", "這是沙拉（50）加牛奶（25）。"],
          ["NT$85", "85 元", "正確。三明治 60 元，加牛奶 25 元。"],
        ],
        answer: "D",
        tests: { kind: "inference", subject: "food", ability: "reasoning" },
        notes: ["問價錢用 How much；a glass of 是「一杯」，用玻璃杯裝的。"],
      },
      {
        code: "47",
        question: "When can you have this lunch?",
        chinese: "什麼時候可以吃這份午餐？",
        options: [
          ["At 1 p.m.", "下午一點", "正確。午餐從上午 11 點到下午 2 點。"],
          ["At 10 a.m.", "上午十點", "十點還沒有開始供應。"],
          ["At 3 p.m.", "下午三點", "午餐供應到兩點。"],
          ["At 6 p.m.", "下午六點", "六點早就結束了。"],
        ],
        answer: "A",
        tests: { kind: "detail", subject: "food", ability: "reading" },
        notes: ["a.m. 是上午，p.m. 是下午和晚上。"],
      },
    ],
  },
  {
    pages: [
      {
        text: "Dear Grandma,\nYour box came yesterday. Thank you for the red sweater! It is warm, and it is just my size. I am wearing it now. I also like your cookies. I gave some to my sister, and we ate them all in one evening.\nMom took a photo of me in the sweater. I will send it to you this weekend.\nLove,\nKevin",
        chinese:
          "親愛的奶奶：\n您的包裹昨天到了。謝謝您的紅毛衣！它很暖和，大小也剛好。我現在就穿著它。我也喜歡您的餅乾。我分了一些給妹妹，我們一個晚上就全部吃完了。\n媽媽幫我拍了穿毛衣的照片。這個週末我會寄給您。\n愛您的\n凱文",
      },
    ],
    questions: [
      {
        code: "48",
        question: "What was in Grandma's box?",
        chinese: "奶奶的包裹裡有什麼？",
        options: [
          ["A photo and a letter", "照片和信", "照片是凱文要寄給奶奶的。"],
          [
            "Clothes and something to eat",
            "衣服和吃的東西",
            "正確。包裹裡有毛衣（sweater）和餅乾（cookies）。",
          ],
          ["Two red sweaters", "兩件紅毛衣", "毛衣只有一件。"],
          [
            "A camera and some cookies",
            "相機和餅乾",
            "媽媽拍了照片，但是相機不是奶奶寄的。",
          ],
        ],
        answer: "B",
        tests: { kind: "detail", subject: "home", ability: "reading" },
        notes: [
          "選項常用大類代替文章裡的字：sweater → clothes，cookies → something to eat。",
        ],
      },
      {
        code: "49",
        question: "What will Kevin do this weekend?",
        chinese: "凱文這個週末要做什麼？",
        options: [
          ["Visit his grandma", "去看奶奶", "他要寄照片，沒有說要去看奶奶。"],
          ["Buy a sweater", "買毛衣", "毛衣已經有了。"],
          [
            "Send a photo",
            "寄照片",
            "正確。他說 I will send it to you this weekend，it 就是照片。",
          ],
          ["Make cookies", "做餅乾", "餅乾是奶奶寄來的。"],
        ],
        answer: "C",
        tests: { kind: "nextStep", subject: "home", ability: "reading" },
        notes: ["看到 it，往前找它代替的名詞：前一句說的是 a photo。"],
      },
    ],
  },
]);
