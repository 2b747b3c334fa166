/*
 * Builds the listening half of a TOEIC round, from picture descriptions through short replies to
 * conversations and a talk. Each part is written as data, turned into items by the helper for its
 * shape, and joined at the end with the spoken or written introductions between the parts. What is
 * heard, its translation, the pictures or posters and the reasons for each option all describe the
 * same scene, so they have to be changed together. Answers are letters counted from the first
 * option of a question.
 */
import {
  conversations,
  pictureQuestions,
  talks,
  threeResponses,
} from "../../writing/listening";
import { introductions } from "../introductions";

/**
 * Each entry needs the picture its key stands for, because the options are judged against it alone
 * and the reasons describe it in detail: three bicycles in 2, three cups and one teapot in 3.
 * Another picture under the same key would make those reasons false. Wrong options often take a
 * real object and give it a wrong action, as with the plant and the window in 1. In 3 nobody is in
 * the picture, yet "have been placed" is right, since it tells of a finished state; "are being
 * placed" would need someone at work. So the answer there is D.
 */
const photographs = pictureQuestions("PART 1", [
  {
    code: "1",
    picture: "office-laptop",
    voice: "woman",
    options: [
      ["She's watering a plant.", "她正在給植物澆水。", "圖裡有植物，但是沒有人在澆水。"],
      ["She's using a laptop.", "她正在用筆記型電腦。", "正確。她坐在筆記型電腦前面。"],
      ["She's opening a window.", "她正在開窗戶。", "窗戶在後面的牆上，她沒有碰它。"],
      [
        "She's hanging up a picture.",
        "她正在掛一幅畫。",
        "她的手在電腦上，沒有在掛東西。",
      ],
    ],
    answer: "B",
    tests: { kind: "picture", subject: "office", ability: "listening" },
    notes: [
      "錯誤的選項常常提到圖裡真的有的東西（plant、window），動作卻不對。先聽動詞。",
    ],
  },
  {
    code: "2",
    picture: "parked-bicycles",
    voice: "man",
    options: [
      ["A man is repairing a wheel.", "一個男人正在修理輪子。", "圖裡沒有人。"],
      [
        "Some people are boarding a bus.",
        "有些人正在上公車。",
        "圖裡沒有人，也沒有公車。",
      ],
      [
        "Some bicycles are parked outside a building.",
        "幾輛腳踏車停在一棟建築物外面。",
        "正確。三輛腳踏車並排停在商店前面。",
      ],
      [
        "A car is stopped at a traffic light.",
        "一輛汽車停在紅綠燈前。",
        "圖裡沒有汽車，也沒有紅綠燈。",
      ],
    ],
    answer: "C",
    tests: { kind: "picture", subject: "travel", ability: "listening" },
    notes: ["圖裡沒有人的時候，有人在做事的選項都不對。"],
  },
  {
    code: "3",
    picture: "table-with-cups",
    voice: "woman",
    options: [
      [
        "The chairs are stacked against the wall.",
        "椅子疊放在牆邊。",
        "椅子擺在桌子兩旁，沒有疊起來。",
      ],
      ["Customers are waiting in line.", "顧客正在排隊。", "圖裡沒有人。"],
      [
        "A waiter is pouring some tea.",
        "服務生正在倒茶。",
        "桌上有茶壺，但是沒有人在倒茶。",
      ],
      [
        "Some cups have been placed on a table.",
        "桌上擺了幾個杯子。",
        "正確。桌上有三個杯子和一個茶壺。",
      ],
    ],
    answer: "D",
    tests: { kind: "picture", subject: "food", ability: "listening" },
    notes: [
      "have been placed 說的是「已經放好」，不需要有人在場；are being placed 才是「正在放」。",
    ],
  },
  {
    code: "4",
    picture: "runners",
    voice: "man",
    options: [
      [
        "They're running past some trees.",
        "他們正從樹旁跑過。",
        "正確。兩個人在跑步，後面是樹。",
      ],
      ["They're sitting on a bench.", "他們坐在長椅上。", "他們在跑步，沒有坐著。"],
      ["They're climbing some stairs.", "他們正在爬樓梯。", "這裡是草地，沒有樓梯。"],
      [
        "They're tying their shoes.",
        "他們正在綁鞋帶。",
        "他們在跑步，沒有停下來綁鞋帶。",
      ],
    ],
    answer: "A",
    tests: { kind: "picture", subject: "leisure", ability: "listening" },
    notes: [
      "說位置的介系詞：past（經過）、beside（在旁邊）、in front of（在前面）、behind（在後面）。",
    ],
  },
]);

const questionsAndResponses = threeResponses("PART 2", [
  {
    code: "7",
    asked: ["man", "When will the new catalog be printed?", "新的型錄什麼時候付印？"],
    voice: "woman",
    options: [
      [
        "By a company in Boston.",
        "由波士頓的一家公司。",
        "這回答的是「由誰印」，不是什麼時候。",
      ],
      ["Next Thursday.", "下星期四。", "正確。When 問時間，回答也是時間。"],
      ["About sixty pages.", "大約六十頁。", "這回答的是「有多厚」。"],
    ],
    answer: "B",
    tests: { kind: "response", subject: "business", ability: "listening" },
    notes: ["第一個字最重要：聽清楚是 When、Where、Who 還是 Why，常常就能選出答案。"],
  },
  {
    code: "8",
    asked: ["woman", "Where can I leave my umbrella?", "我可以把雨傘放在哪裡？"],
    voice: "man",
    options: [
      [
        "There's a stand by the door.",
        "門邊有一個傘架。",
        "正確。Where 問地方，回答說出了放傘的地方。",
      ],
      ["Yes, it's still raining.", "對，還在下雨。", "Where 的問題不能用 Yes 回答。"],
      [
        "I left at noon.",
        "我中午離開的。",
        "這裡的 left 是「離開」，問題裡的 leave 是「放」。",
      ],
    ],
    answer: "A",
    tests: { kind: "response", subject: "office", ability: "listening" },
    notes: ["聽到和問題相同或相近的字（leave、left）要小心，它常常是陷阱。"],
  },
  {
    code: "9",
    asked: [
      "woman",
      "Who's picking up the clients from the airport?",
      "誰去機場接客戶？",
    ],
    voice: "man",
    options: [
      ["At Terminal Two.", "在第二航廈。", "這回答的是「在哪裡接」。"],
      ["No, it was delayed.", "不，班機延誤了。", "Who 的問題不能用 No 回答。"],
      ["Kevin offered to do it.", "凱文說他可以去。", "正確。Who 問人，回答說出了是誰。"],
    ],
    answer: "C",
    tests: { kind: "response", subject: "travel", ability: "listening" },
    notes: ["pick up 接人是「去接」，接東西是「拿起」或「去拿」。"],
  },
  {
    code: "10",
    asked: ["man", "Didn't you order more paper last week?", "你上星期不是訂了紙嗎？"],
    voice: "woman",
    options: [
      [
        "I did, but it hasn't arrived yet.",
        "訂了，但是還沒送來。",
        "正確。先說訂了，再說明為什麼還沒有紙。",
      ],
      [
        "In alphabetical order.",
        "按照字母順序。",
        "這裡的 order 是「順序」，不是「訂購」。",
      ],
      ["No, I'd rather walk.", "不，我寧可走路。", "走路和訂紙沒有關係。"],
    ],
    answer: "A",
    tests: { kind: "response", subject: "office", ability: "listening" },
    notes: [
      "Didn't you …? 和 Did you …? 的回答相同：做了就說 Yes, I did，沒做就說 No, I didn't。",
    ],
  },
  {
    code: "11",
    asked: [
      "woman",
      "Would you rather meet before or after lunch?",
      "你想在午餐前還是午餐後見面？",
    ],
    voice: "man",
    options: [
      [
        "A table for four, please.",
        "請給我們四個人的位子。",
        "這是在餐廳說的話，沒有回答時間。",
      ],
      [
        "Either is fine with me.",
        "都可以。",
        "正確。二選一的問題，可以回答「兩個都行」。",
      ],
      [
        "Yes, I met her yesterday.",
        "對，我昨天見過她。",
        "問的是以後什麼時候見面，而且 A or B 的問題不能用 Yes 回答。",
      ],
    ],
    answer: "B",
    tests: { kind: "response", subject: "business", ability: "listening" },
    notes: ["A or B 的問題有三種回答：選一個、either（都可以）、neither（都不要）。"],
  },
]);

/**
 * Lines are played as a sequence of speaker, English and Chinese. The narrator's opening states
 * the range of questions, so "32 through 34" has to agree with the codes below it, in both
 * languages. A set with a poster also mentions it there, as with the price list. Question 36 needs
 * both sources: the samples must arrive tomorrow morning, which rules out $8 with five days and
 * $12 with three. The next-morning service at $20 and the same-day one at $35 remain, and the wish
 * for the cheapest picks $20, answer C. A changed price or delivery time has to be traced through
 * this again.
 */
const shortConversations = conversations("PART 3", [
  {
    lines: [
      [
        "narrator",
        "Questions 32 through 34 refer to the following conversation.",
        "第 32 到 34 題，請聽以下對話。",
      ],
      [
        "woman",
        "Hi, this is Laura Chen from Accounting. The air conditioner in our meeting room is making a loud noise, and we have visitors coming this afternoon.",
        "你好，我是會計部的陳蘿拉。我們會議室的冷氣發出很大的噪音，可是下午有訪客要來。",
      ],
      [
        "man",
        "I'm sorry to hear that. Our technician is on the third floor right now. He can be with you in about twenty minutes.",
        "真抱歉。我們的技術人員現在在三樓，大約二十分鐘後可以到你們那裡。",
      ],
      [
        "woman",
        "That would be great. The visitors arrive at two o'clock.",
        "太好了。訪客兩點到。",
      ],
      [
        "man",
        "All right. If he can't fix it by then, I'll reserve the conference room on the first floor for you.",
        "好的。如果到時候還修不好，我會幫你們預訂一樓的大會議室。",
      ],
    ],
    questions: [
      {
        code: "32",
        question: "Why is the woman calling?",
        chinese: "女士為什麼打電話？",
        options: [
          ["To change an appointment", "更改約定的時間", "訪客照樣兩點到，沒有改時間。"],
          [
            "To report a problem",
            "通報一個問題",
            "正確。會議室的冷氣有噪音，她打電話請人處理。",
          ],
          ["To order some furniture", "訂購家具", "對話裡沒有提到家具。"],
          ["To ask for directions", "詢問怎麼走", "她沒有問路。"],
        ],
        answer: "B",
        tests: { kind: "mainIdea", subject: "office", ability: "listening" },
        notes: ["打電話的原因，多半在開頭的第二句話。"],
      },
      {
        code: "33",
        question: "What will happen at two o'clock?",
        chinese: "兩點會發生什麼事？",
        options: [
          [
            "A technician will go home.",
            "技術人員會下班。",
            "技術人員二十分鐘後會過來，沒有提到下班。",
          ],
          ["A lunch will be served.", "會供應午餐。", "對話裡沒有提到午餐。"],
          [
            "Some visitors will arrive.",
            "訪客會到達。",
            "正確。女士說 The visitors arrive at two o'clock。",
          ],
          ["A room will be cleaned.", "會打掃房間。", "沒有人提到打掃。"],
        ],
        answer: "C",
        tests: { kind: "detail", subject: "office", ability: "listening" },
        notes: ["題目裡有時間，就在對話裡等這個時間出現。"],
      },
      {
        code: "34",
        question: "What does the man offer to do?",
        chinese: "男士主動提出要做什麼？",
        options: [
          ["Call the visitors", "打電話給訪客", "他沒有說要聯絡訪客。"],
          ["Buy a new air conditioner", "買新的冷氣", "他說的是修理，不是買新的。"],
          ["Join the meeting", "參加會議", "他沒有要參加會議。"],
          [
            "Reserve another room",
            "預訂另一個房間",
            "正確。修不好的話，他會預訂一樓的會議室。",
          ],
        ],
        answer: "D",
        tests: { kind: "nextStep", subject: "office", ability: "listening" },
        notes: [
          "主動幫忙的說法：I'll …（我來……）、I can …（我可以……）、Let me …（讓我……）。",
        ],
      },
    ],
  },
  {
    poster: "parcel-prices",
    lines: [
      [
        "narrator",
        "Questions 35 through 37 refer to the following conversation and price list.",
        "第 35 到 37 題，請聽以下對話並看價目表。",
      ],
      [
        "man",
        "Welcome to Hill Street Parcels. How can I help you?",
        "歡迎光臨丘街快遞。需要什麼服務？",
      ],
      [
        "woman",
        "I'd like to send these fabric samples to a customer in Portland. She's showing them to her boss tomorrow afternoon, so they have to be there in the morning.",
        "我想把這些布料樣品寄給波特蘭的一位客戶。她明天下午要拿給主管看，所以上午一定要送到。",
      ],
      [
        "man",
        "That's no problem. It's still early, so we can do that without the same-day service.",
        "沒問題。現在還早，不必用當日送達。",
      ],
      [
        "woman",
        "Good. I'd like the cheapest service that gets there in time.",
        "好。我要來得及送到的服務裡最便宜的。",
      ],
      [
        "man",
        "Sure. Just fill out this form with the address, please.",
        "好的。請在這張表格上填寫地址。",
      ],
    ],
    questions: [
      {
        code: "35",
        question: "What is the woman sending?",
        chinese: "女士要寄什麼？",
        options: [
          ["A price list", "價目表", "價目表是快遞公司的，不是她要寄的東西。"],
          ["A birthday present", "生日禮物", "收件人是客戶，東西是要給主管看的。"],
          ["Some photographs", "一些照片", "對話裡沒有提到照片。"],
          ["Some samples", "一些樣品", "正確。她說 these fabric samples，是布料的樣品。"],
        ],
        answer: "D",
        tests: { kind: "detail", subject: "business", ability: "listening" },
        notes: ["sample 是「樣品」：a free sample（免費樣品）。"],
      },
      {
        code: "36",
        question: "Look at the price list. How much will the woman pay?",
        chinese: "請看價目表。女士要付多少錢？",
        options: [
          ["$8", "8 元", "經濟件要五天，來不及。"],
          ["$12", "12 元", "標準件要三天，也來不及。"],
          ["$20", "20 元", "正確。明天上午要到，最便宜的是隔日上午送達的快捷件。"],
          ["$35", "35 元", "當日件也來得及，但是比較貴；她要最便宜的。"],
        ],
        answer: "C",
        tests: { kind: "inference", subject: "business", ability: "reasoning" },
        notes: [
          "有圖表的題目，答案不會直接說出來：先聽條件（明天上午、最便宜），再看圖表。",
        ],
      },
      {
        code: "37",
        question: "What does the man ask the woman to do?",
        chinese: "男士請女士做什麼？",
        options: [
          [
            "Fill out a form",
            "填寫表格",
            "正確。他說 fill out this form with the address。",
          ],
          ["Come back tomorrow", "明天再來", "今天就可以寄，不必再來。"],
          ["Weigh a package", "秤包裹的重量", "對話裡沒有提到重量。"],
          ["Call her customer", "打電話給她的客戶", "他沒有請她打電話。"],
        ],
        answer: "A",
        tests: { kind: "nextStep", subject: "business", ability: "listening" },
        notes: ["fill out a form 和 fill in a form 都是「填表格」。"],
      },
    ],
  },
]);

/**
 * The schedule on the poster must show the plan before the change, because the talk itself
 * announces the swap. At ten the poster has Paolo Rossi with customer service, at one Anna Park
 * with new software. After the swap Anna speaks at ten, so question 72 is answered by new
 * software, D. If the poster already showed the swap, applying it again would lead to customer
 * service. The nine and eleven o'clock topics stay put and serve as wrong options. Question 71
 * draws its wrong options from the train, the kitchen and the lunch in the talk, so these words
 * matter there too.
 */
const shortTalks = talks("PART 4", [
  {
    poster: "training-day",
    lines: [
      [
        "narrator",
        "Questions 71 through 73 refer to the following talk and schedule.",
        "第 71 到 73 題，請聽以下談話並看時間表。",
      ],
      [
        "woman",
        "Good morning, everyone, and welcome to our staff training day. Please look at the schedule in front of you, because there is one change. Paolo Rossi's train is late, so he and Anna Park will change places: she will speak at ten, and he will speak at one, after lunch. Everything else stays the same. Lunch is free for all employees. Before you leave the room at noon, please write your name on the list by the door, so that the kitchen knows how many of you are coming.",
        "各位早安，歡迎參加員工訓練日。請看面前的時間表，有一處更動：保羅・羅西的火車誤點，所以他和安娜・朴對調：她十點講，他在午餐後一點講。其他都不變。午餐對所有員工免費。中午離開會議室以前，請在門邊的名單上寫下名字，讓廚房知道有多少人要來。",
      ],
    ],
    questions: [
      {
        code: "71",
        question: "Who most likely are the listeners?",
        chinese: "聽眾最可能是什麼人？",
        options: [
          [
            "Employees of a company",
            "公司的員工",
            "正確。這是 staff training day（員工訓練日），午餐也對所有員工免費。",
          ],
          [
            "Passengers on a train",
            "火車上的乘客",
            "誤點的是講者的火車，聽眾在會議室裡。",
          ],
          ["Students at a cooking school", "烹飪學校的學生", "廚房只是準備午餐的地方。"],
          [
            "Customers in a restaurant",
            "餐廳的顧客",
            "午餐是訓練日的一部分，聽眾不是來餐廳吃飯的。",
          ],
        ],
        answer: "A",
        tests: { kind: "inference", subject: "staff", ability: "listening" },
        notes: ["staff 和 employees 都是「員工」：題目和談話常用不同的字說同一件事。"],
      },
      {
        code: "72",
        question: "Look at the schedule. What topic will be presented at ten o'clock?",
        chinese: "請看時間表。十點會講什麼主題？",
        options: [
          ["Safety rules", "安全守則", "安全守則是九點，沒有更動。"],
          ["Customer service", "顧客服務", "這是保羅・羅西的主題，他改到一點了。"],
          ["Team projects", "團隊專案", "團隊專案是十一點，沒有更動。"],
          [
            "New software",
            "新軟體",
            "正確。十點換成安娜・朴，時間表上她的主題是新軟體。",
          ],
        ],
        answer: "D",
        tests: { kind: "inference", subject: "staff", ability: "reasoning" },
        notes: [
          "聽到 there is one change（有一處更動），就在圖表上找這一處：題目多半問它。",
        ],
      },
      {
        code: "73",
        question: "What are the listeners asked to do before lunch?",
        chinese: "聽眾在午餐前要做什麼？",
        options: [
          ["Pay for their meal", "付餐費", "午餐免費。"],
          [
            "Put their names on a list",
            "在名單上寫名字",
            "正確。她說 write your name on the list by the door。",
          ],
          ["Return their schedules", "交還時間表", "沒有提到要交還時間表。"],
          ["Help in the kitchen", "到廚房幫忙", "廚房只需要知道人數。"],
        ],
        answer: "B",
        tests: { kind: "nextStep", subject: "staff", ability: "listening" },
        notes: ["Before you leave …（離開以前）後面，常常是請聽眾做的事。"],
      },
    ],
  },
]);

/**
 * The general introduction comes first, and each part's introduction stands directly before its
 * questions, so a learner gets the instructions in time. Introductions are put in as single items,
 * while the question lists are spread to keep the result flat; without the spread a part would sit
 * in the list as a nested array. The order also keeps the codes ascending, from 1 to 4, 7 to 11,
 * 32 to 37 and 71 to 73. A new part needs its introduction and its spread added here, since the
 * lists above are not exported on their own.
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
