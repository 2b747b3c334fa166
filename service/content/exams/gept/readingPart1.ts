/*
 * Holds four single-sentence gap questions for the reading part of an English test and passes them
 * through textQuestions under one heading. Each entry carries the whole teaching text with it: the
 * sentence, its Chinese translation, the options with reasons, the answer and the tags for what it
 * tests. The parts of an entry depend on each other, so a change of the sentence usually means
 * checking the translation, the reasons and the notes as well.
 */
import { textQuestions } from "../writing/reading";

/**
 * An option is a triple: the English words, their Chinese meaning and the reason why it is right
 * or wrong. The answer is a letter counted from the first option, so in 31 "B" is the second,
 * "look for". Moving options means changing the letter too, and the reason that begins with 正確 has
 * to stay with the option the letter picks. The Chinese sentence has the gap already filled in, so
 * it gives the answer away.
 */
export const readingPart1 = textQuestions("Reading Part 1", [
  {
    code: "31",
    article: "I can't find my keys. Can you help me ______ them?",
    chinese: "我找不到鑰匙。你可以幫我找嗎？",
    options: [
      ["look after", "照顧；看管", "東西還沒找到，沒辦法看管。"],
      ["look for", "尋找", "正確。找不到東西，要請人幫忙「尋找」。"],
      ["look like", "看起來像", "look like 說的是外表，接 them 意思不通。"],
      ["look at", "看著", "鑰匙不見了，就沒有東西可以「看著」。"],
    ],
    answer: "B",
    tests: { kind: "wordChoice", subject: "everyday", ability: "vocabulary" },
    notes: [
      "look for 是找的過程，find 是找到的結果：I looked for my keys, but I didn't find them.（我找了鑰匙，但是沒找到。）",
    ],
  },
  {
    code: "32",
    article: "My sister ______ the piano every evening after dinner.",
    chinese: "我姊姊每天晚餐後都彈鋼琴。",
    options: [
      ["play", "彈（原形）", "主詞 my sister 是第三人稱單數，動詞要加 s。"],
      ["playing", "彈（現在分詞）", "前面沒有 be 動詞，playing 不能單獨當動詞。"],
      ["is play", "（錯誤的形式）", "is 後面不能接原形動詞。"],
      [
        "plays",
        "彈（第三人稱單數）",
        "正確。every evening 表示習慣，用現在簡單式；主詞是一個人，動詞加 s。",
      ],
    ],
    answer: "D",
    tests: { kind: "verbForm", subject: "leisure", ability: "grammar" },
    notes: [
      "樂器前面加 the，球類前面不加：play the piano（彈鋼琴）、play basketball（打籃球）。",
    ],
  },
  {
    code: "33",
    article: "It was raining hard, ______ we stayed at home all day.",
    chinese: "雨下得很大，所以我們整天待在家裡。",
    options: [
      ["so", "所以", "正確。下大雨是原因，待在家裡是結果。"],
      ["but", "但是", "下大雨和待在家裡並不相反，不用 but。"],
      ["or", "或者", "兩件事都發生了，不是二選一。"],
      ["because", "因為", "待在家裡不會是下雨的原因，前後顛倒了。"],
    ],
    answer: "A",
    tests: { kind: "connective", subject: "home", ability: "reasoning" },
    notes: [
      "so 接結果，because 接原因：We stayed at home because it was raining hard.（因為雨很大，我們待在家裡。）",
    ],
  },
  {
    code: "34",
    article: "The train is ______ than the bus, but the ticket costs more.",
    chinese: "火車比公車快，但是票比較貴。",
    options: [
      ["fast", "快的", "後面有 than（比），形容詞要用比較級。"],
      ["fastest", "最快的", "最高級後面不接 than，前面通常還要加 the。"],
      ["faster", "比較快的", "正確。兩樣東西相比，用 faster than。"],
      ["as fast", "一樣快", "as fast 後面要接 as，不接 than。"],
    ],
    answer: "C",
    tests: { kind: "wordForm", subject: "travel", ability: "grammar" },
    notes: [
      "短的形容詞加 -er：faster、cheaper；長的前面加 more：more expensive（比較貴）。",
    ],
  },
]);
