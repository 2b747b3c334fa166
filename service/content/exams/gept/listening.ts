import {
  conversations,
  pictureQuestions,
  spokenIntroduction,
  threeResponses,
} from "../writing/listening";

const pictures = pictureQuestions("Listening Part 1", [
  {
    code: "1",
    picture: "park-cyclist",
    voice: "woman",
    question: ["What is the woman doing?", "這位女士在做什麼？"],
    options: [
      ["She is waiting for a bus.", "她在等公車。", "圖裡沒有公車，她也沒有站著等。"],
      ["She is riding a bicycle.", "她在騎腳踏車。", "正確。她在公園裡騎腳踏車。"],
      ["She is flying a kite.", "她在放風箏。", "圖裡沒有風箏。"],
      ["She is walking her dog.", "她在遛狗。", "圖裡沒有狗，她也不是在走路。"],
    ],
    answer: "B",
    tests: { kind: "picture", subject: "leisure", ability: "listening" },
    notes: ["騎腳踏車、騎馬都用 ride；開車用 drive。"],
  },
  {
    code: "2",
    picture: "cat-under-table",
    voice: "man",
    question: ["Where is the cat?", "貓在哪裡？"],
    options: [
      ["It's on the table.", "在桌子上。", "桌子上是花，不是貓。"],
      ["It's behind the window.", "在窗戶後面。", "窗戶在牆上，貓在房間裡。"],
      ["It's in a box.", "在箱子裡。", "圖裡沒有箱子。"],
      ["It's under the table.", "在桌子下面。", "正確。貓在桌子下面的地板上。"],
    ],
    answer: "D",
    tests: { kind: "picture", subject: "home", ability: "listening" },
    notes: ["on（在上面）、under（在下面）、in（在裡面）、behind（在後面）。"],
  },
]);

const answers = threeResponses("Listening Part 2", [
  {
    code: "6",
    asked: ["woman", "How do you go to school?", "你怎麼去上學？"],
    voice: "man",
    options: [
      ["By bus.", "搭公車。", "正確。How 在這裡問的是交通方式。"],
      ["At seven thirty.", "七點半。", "這回答的是「什麼時候」。"],
      ["It's near the park.", "在公園附近。", "這回答的是「學校在哪裡」。"],
    ],
    answer: "A",
    tests: { kind: "response", subject: "school", ability: "listening" },
    notes: ["by 加交通工具不用冠詞：by bus、by train。走路是 on foot。"],
  },
  {
    code: "7",
    asked: ["man", "Would you like some more tea?", "你還要再喝點茶嗎？"],
    voice: "woman",
    options: [
      ["Yes, I like this room.", "對，我喜歡這個房間。", "問的是茶，不是房間。"],
      ["No, she doesn't.", "不，她不喜歡。", "問的是「你」，不是「她」。"],
      ["No, thank you.", "不用了，謝謝。", "正確。別人請你喝東西，不要的時候這樣回答。"],
    ],
    answer: "C",
    tests: { kind: "response", subject: "food", ability: "listening" },
    notes: ["想要的時候說 Yes, please.（好，麻煩你。）"],
  },
]);

const shortConversations = conversations("Listening Part 3", [
  {
    lines: [
      ["man", "Mom, I can't find my English book.", "媽，我找不到英文課本。"],
      ["woman", "Is it in your bag, Tom?", "在你的書包裡嗎，湯姆？"],
      [
        "man",
        "No, I looked there. The bus is coming in five minutes!",
        "沒有，我找過了。公車再五分鐘就來了！",
      ],
      [
        "woman",
        "Oh, look. It's on the kitchen table, next to your lunch box.",
        "喔，你看，在廚房的桌子上，就在便當盒旁邊。",
      ],
      ["man", "Thanks, Mom!", "謝謝媽！"],
    ],
    questions: [
      {
        code: "11",
        question: "What is Tom looking for?",
        chinese: "湯姆在找什麼？",
        options: [
          ["His bag", "書包", "他已經在書包裡找過了，書包沒有不見。"],
          ["His lunch box", "便當盒", "便當盒在桌上，他沒有在找。"],
          ["His book", "課本", "正確。他說 I can't find my English book。"],
          ["His bus ticket", "公車票", "他只說公車快來了，沒有提到票。"],
        ],
        answer: "C",
        tests: { kind: "detail", subject: "school", ability: "listening" },
        notes: ["can't find 是「找不到」，looking for 是「正在找」：說的是同一件事。"],
      },
      {
        code: "12",
        question: "Where is it?",
        chinese: "它在哪裡？",
        options: [
          ["In the kitchen", "在廚房", "正確。媽媽說 It's on the kitchen table。"],
          ["In his bag", "在書包裡", "他在書包裡找過，沒有找到。"],
          ["On the bus", "在公車上", "公車還沒來。"],
          ["At school", "在學校", "他還在家裡，課本也在家裡。"],
        ],
        answer: "A",
        tests: { kind: "place", subject: "home", ability: "listening" },
        notes: ["next to 是「在旁邊」，和 beside 意思相同。"],
      },
    ],
  },
]);

const shortTalks = conversations("Listening Part 4", [
  {
    lines: [
      [
        "woman",
        "Good morning, everyone. Tomorrow is Sports Day. Please wear your sports shoes and bring a bottle of water. You don't need to bring lunch, because we will have sandwiches for everyone. If it rains, we will play basketball in the gym.",
        "大家早安。明天是運動會。請穿運動鞋，帶一瓶水。不用帶午餐，我們會準備三明治給大家。如果下雨，我們就在體育館打籃球。",
      ],
    ],
    questions: [
      {
        code: "16",
        question: "What should the students bring?",
        chinese: "學生應該帶什麼？",
        options: [
          ["Sandwiches", "三明治", "三明治由學校準備。"],
          ["A ball", "球", "沒有人請學生帶球。"],
          ["An umbrella", "雨傘", "下雨就到體育館，沒有說要帶傘。"],
          ["Some water", "水", "正確。老師說 bring a bottle of water。"],
        ],
        answer: "D",
        tests: { kind: "detail", subject: "school", ability: "listening" },
        notes: ["wear 是「穿」，bring 是「帶來」：運動鞋穿在腳上，水帶在手上。"],
      },
      {
        code: "17",
        question: "What will they do if it rains?",
        chinese: "如果下雨，他們要做什麼？",
        options: [
          ["Stay at home", "待在家裡", "下雨還是要到學校。"],
          ["Play basketball", "打籃球", "正確。下雨就在體育館（gym）打籃球。"],
          ["Watch a movie", "看電影", "沒有提到電影。"],
          ["Go shopping", "去買東西", "沒有提到買東西。"],
        ],
        answer: "B",
        tests: { kind: "nextStep", subject: "school", ability: "listening" },
        notes: ["if 後面說未來也用現在式：If it rains, …"],
      },
    ],
  },
]);

export const listening = [
  spokenIntroduction(
    "Listening Part 1",
    "Look at the picture. You will hear a question and four answers. Choose the best answer.",
  ),
  ...pictures,
  spokenIntroduction(
    "Listening Part 2",
    "You will hear a question and three answers. Choose the best answer.",
  ),
  ...answers,
  spokenIntroduction(
    "Listening Part 3",
    "You will hear a conversation. Answer the questions about it.",
  ),
  ...shortConversations,
  spokenIntroduction(
    "Listening Part 4",
    "You will hear a short talk. Answer the questions about it.",
  ),
  ...shortTalks,
];
