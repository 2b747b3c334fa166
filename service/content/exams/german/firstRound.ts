/*
 * Builds the single round of a short German test from three groups of gap and reading questions.
 * Each group is made by the same helper under its own German heading, and the groups are then
 * joined into one flat list of items. The codes run on from 1 to 8 across the groups, so a
 * question added in the middle shifts the codes after it. Explanations are in Chinese and quote
 * the German forms.
 */
import type { Round } from "../types";
import { textQuestions } from "../writing/reading";

/**
 * Answers here are digits counted from 1, not letters: "3" in the first question is the third
 * option, "wohne". The wrong options are mostly real forms of the same word, and their reasons say
 * where each would fit, such as "wohnst" with du. In question 3 "eine Schwester" already stands in
 * the sentence, which shows the feminine form beside the masculine "einen" that is asked for.
 */
const grammar = textQuestions("Grammatik", [
  {
    code: "1",
    article: "Ich ______ seit drei Jahren in Berlin.",
    chinese: "我在柏林住了三年了。",
    options: [
      ["wohnst", "（你）住", "wohnst 配主詞 du。"],
      ["wohnt", "（他、她）住", "wohnt 配主詞 er、sie、es 或 ihr。"],
      ["wohne", "（我）住", "正確。主詞是 ich，動詞字尾是 -e。"],
      ["wohnen", "（我們、他們）住", "wohnen 配主詞 wir、sie 或尊稱 Sie。"],
    ],
    answer: "3",
    tests: { kind: "verbForm", subject: "home", ability: "grammar" },
    notes: [
      "seit 加時間，說的是開始到現在還在做的事：中文說「住了三年」，德語用現在式。",
    ],
  },
  {
    code: "2",
    article: "Wir fahren morgen ______ dem Zug nach Hamburg.",
    chinese: "我們明天搭火車去漢堡。",
    options: [
      [
        "mit",
        "用；搭乘",
        "正確。搭什麼交通工具，用 mit 加第三格：mit dem Zug、mit dem Bus。",
      ],
      ["bei", "在……那裡", "bei 說的是在誰那裡或在什麼旁邊，不是交通方式。"],
      ["aus", "從……裡出來", "aus 是從裡面出來，例如 aus dem Zug steigen（下火車）。"],
      ["zu", "到……去", "zu 是前往的目標，而句子裡的目的地是 nach Hamburg。"],
    ],
    answer: "1",
    tests: { kind: "preposition", subject: "travel", ability: "grammar" },
    notes: ["走路去不用 mit：zu Fuß gehen。"],
  },
  {
    code: "3",
    article: "Ich habe ______ Bruder und eine Schwester.",
    chinese: "我有一個哥哥和一個妹妹。",
    options: [
      ["ein", "一個（第一格）", "ein Bruder 是主詞的形式；這裡 Bruder 是 habe 的受詞。"],
      [
        "einen",
        "一個（第四格）",
        "正確。haben 後面的受詞用第四格，陽性名詞前的 ein 變成 einen。",
      ],
      [
        "eine",
        "一個（陰性）",
        "eine 用在陰性名詞前，例如 eine Schwester；Bruder 是陽性。",
      ],
      [
        "einem",
        "一個（第三格）",
        "einem 是第三格，例如 mit einem Bruder；haben 後面用第四格。",
      ],
    ],
    answer: "2",
    tests: { kind: "article", subject: "home", ability: "grammar" },
    notes: ["只有陽性的第四格不一樣：einen Bruder，eine Schwester，ein Kind。"],
  },
  {
    code: "4",
    article: "Mein Vater ______ jeden Morgen die Zeitung.",
    chinese: "我爸爸每天早上看報紙。",
    options: [
      ["lese", "（我）讀", "lese 配主詞 ich。"],
      ["lest", "（你們）讀", "lest 配主詞 ihr。"],
      ["lesen", "（我們、他們）讀", "lesen 配複數主詞，Vater 只有一個人。"],
      ["liest", "（他、她）讀", "正確。lesen 在 du 和 er 的形式裡，母音 e 變成 ie。"],
    ],
    answer: "4",
    tests: { kind: "verbForm", subject: "home", ability: "grammar" },
    notes: ["同樣變母音的動詞：sehen → er sieht（看），sprechen → er spricht（說）。"],
  },
]);

/**
 * The sentences before the gap leave one option that makes sense. In 5, "Durst" calls for a drink,
 * and only "Wasser" is one. In 6, today is Montag, so tomorrow is "Dienstag", the fourth option
 * and answer "4"; the reasons for the other days are counted from Montag too and would change with
 * it.
 */
const vocabulary = textQuestions("Wortschatz", [
  {
    code: "5",
    article: "Ich habe Durst. Ich möchte ein Glas ______.",
    chinese: "我口渴了。我想要一杯水。",
    options: [
      ["Brot", "麵包", "麵包是吃的，不能解渴，也不裝在玻璃杯裡。"],
      ["Wasser", "水", "正確。Durst 是口渴，要喝的東西；ein Glas Wasser 是一杯水。"],
      ["Käse", "起司", "起司是吃的，口渴時不會要起司。"],
      ["Salz", "鹽", "鹽只會讓人更渴。"],
    ],
    answer: "2",
    tests: { kind: "wordChoice", subject: "food", ability: "vocabulary" },
    notes: [
      "德語說「有口渴、有飢餓」：Ich habe Durst.（我口渴。）Ich habe Hunger.（我餓了。）",
    ],
  },
  {
    code: "6",
    article: "Heute ist Montag. Morgen ist ______.",
    chinese: "今天是星期一。明天是星期二。",
    options: [
      ["Sonntag", "星期日", "星期日是昨天（gestern）。"],
      ["Mittwoch", "星期三", "星期三是後天（übermorgen）。"],
      ["Freitag", "星期五", "星期五還有四天。"],
      ["Dienstag", "星期二", "正確。星期一的下一天是星期二。"],
    ],
    answer: "4",
    tests: { kind: "wordChoice", subject: "everyday", ability: "vocabulary" },
    notes: [
      "morgen 小寫是「明天」，der Morgen 大寫是「早晨」。明天早上不說 morgen Morgen，要說 morgen früh。",
    ],
  },
]);

/**
 * These entries have no field for a question, so it stands at the end of the article after a blank
 * line, and the Chinese puts it last as well. Question 7 turns on the days: the course is missed
 * today, the doctor is tomorrow, which rules out option 3. In 8, Saturday runs from 7 to 12, so 10
 * o'clock fits and 15 o'clock does not.
 */
const reading = textQuestions("Lesen", [
  {
    code: "7",
    article:
      "Liebe Frau Weber,\nich bin krank und kann heute nicht zum Kurs kommen. Morgen gehe ich zum Arzt.\nViele Grüße\nTom Becker\n\nWarum schreibt Tom?",
    chinese:
      "親愛的韋伯女士：我生病了，今天不能來上課。明天我會去看醫生。湯姆・貝克敬上。　湯姆為什麼寫這封信？",
    options: [
      [
        "Er kommt heute nicht zum Kurs.",
        "他今天不來上課。",
        "正確。信裡說 kann heute nicht zum Kurs kommen，他寫信是為了請假。",
      ],
      [
        "Er sucht einen neuen Kurs.",
        "他在找新的課程。",
        "他沒有要換課，只是今天不能來。",
      ],
      ["Er ist heute beim Arzt.", "他今天在看醫生。", "看醫生是明天（morgen）的事。"],
      [
        "Frau Weber ist krank.",
        "韋伯女士生病了。",
        "生病的是寫信的湯姆：ich bin krank。",
      ],
    ],
    answer: "1",
    tests: { kind: "mainIdea", subject: "school", ability: "reading" },
    notes: ["寫給認識的人用 Liebe（女性）、Lieber（男性）開頭，用 Viele Grüße 結尾。"],
  },
  {
    code: "8",
    article:
      "Bäckerei Sonne\nMontag bis Freitag: 7–18 Uhr\nSamstag: 7–12 Uhr\nSonntag: geschlossen\n\nWann kann man hier Brot kaufen?",
    chinese:
      "太陽麵包店。星期一到星期五：7 點到 18 點。星期六：7 點到 12 點。星期日：公休。　什麼時候可以在這裡買麵包？",
    options: [
      ["Am Sonntag um 9 Uhr", "星期日 9 點", "星期日公休（geschlossen）。"],
      ["Am Samstag um 15 Uhr", "星期六 15 點", "星期六只開到 12 點。"],
      [
        "Am Samstag um 10 Uhr",
        "星期六 10 點",
        "正確。星期六從 7 點開到 12 點，10 點還開著。",
      ],
      ["Am Montag um 19 Uhr", "星期一 19 點", "星期一開到 18 點，19 點已經關門。"],
    ],
    answer: "3",
    tests: { kind: "detail", subject: "shopping", ability: "reasoning" },
    notes: ["星期幾用 am，幾點用 um：am Samstag um 10 Uhr。"],
  },
]);

/**
 * Spreading the groups keeps items one flat list, and the order of the spreads is what keeps the
 * codes ascending.
 */
export const firstRound: Round = {
  name: "第一回",
  items: [...grammar, ...vocabulary, ...reading],
};
