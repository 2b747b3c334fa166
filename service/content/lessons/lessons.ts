/*
 * Lists the video lessons of a printed book as plain data and derives two names from each one. A
 * lesson joins its place in the book (serial, version, page) to a film script made of slides.
 * uidOf turns that place, plus the lesson's rank among those of the same page, into a name for one
 * video, while codeOfLesson keeps to the page alone. The recorder walks the array in order and
 * saves each film under its uid, so the order of lessons on one page is part of the file names.
 */
import { pageCode } from "../albums/albums";
import { tones } from "../pictures/books";
import type { Film } from "../recording/film";

/** A video that belongs to a page of a printed book. */
export type Lesson = {
  /**
   * The same string that keys the book's cover, disc and sample page in pictures/books.ts. It is
   * also the first part of the uid, so changing it renames the recorded files.
   */
  serial: string;
  /**
   * Separates pages that share a number: page "012" of "AAZ" and a page "012" of "ABZ" would be
   * counted apart, each starting at 1.
   */
  version: "AAZ" | "ABZ";
  /**
   * A string, because the leading zeros count. It is compared as text and copied into the uid, so
   * "12" would be another page than "012" and would start a numbering of its own.
   */
  page: string;
  /**
   * Neither the title nor the teacher enters the uid, so both can be reworded without renaming the
   * video. Two lessons on one page may even share a title.
   */
  title: string;
  teacher: string;
  /**
   * The script that the recorder hands to film. Editing it leaves the uid as it was, so the file
   * in the recorded folder keeps its name but shows the old script until the recorder has run
   * again.
   */
  film: Film;
};

/**
 * Spread into each lesson below, so that the serial is written once. It comes first in every
 * literal, which means that a serial written after it in a lesson would win.
 */
const book = { serial: "KIVTEST000001" };

/** In the order of the books' pages. */
export const lessons: Lesson[] = [
  {
    ...book,
    version: "AAZ",
    page: "012",
    title: "弱讀：聽不清楚的小字",
    teacher: "林思妤",
    film: {
      tone: tones.green,
      seconds: 5,
      slides: [
        {
          title: ["聽不清楚的小字"],
          note: "弱讀，一次弄懂",
          figure: "headphone",
          speech: "Small words, weak sounds.",
        },
        {
          title: ["a cup of tea"],
          note: "of 只剩下輕輕的 [əv]",
          figure: "teacup-without-handle",
          speech: "A cup of tea.",
        },
        {
          title: ["a glass of milk"],
          note: "of 一樣輕",
          figure: "glass-of-milk",
          speech: "A glass of milk.",
        },
        {
          title: ["bread and butter"],
          note: "and 聽起來像 [ən]",
          figure: "bread",
          speech: "Bread and butter.",
        },
        {
          title: ["fish and chips"],
          note: "and 又輕又短",
          figure: "french-fries",
          speech: "Fish and chips.",
        },
        {
          title: ["換你說說看"],
          note: "salt and pepper",
          figure: "salt",
          speech: "Salt and pepper.",
        },
        {
          title: ["I can swim."],
          note: "can 輕讀 [kən]",
          figure: "water-wave",
          speech: "I can swim.",
        },
        {
          title: ["Yes, I can."],
          note: "句尾的 can 要說清楚",
          figure: "thumbs-up",
          speech: "Can you swim? Yes, I can.",
        },
        {
          title: ["I can't swim."],
          note: "can't 一定要重讀",
          figure: "cross-mark",
          speech: "I can't swim.",
        },
        {
          title: ["can 還是 can't？"],
          note: "聽輕重，不要等 t",
          figure: "thinking-face",
          speech: "She can drive. He can't drive.",
        },
        {
          title: ["a letter for you"],
          note: "for 輕讀 [fər]",
          figure: "envelope",
          speech: "There's a letter for you.",
        },
        {
          title: ["What is it for?"],
          note: "句尾的 for 要說清楚",
          figure: "red-question-mark",
          speech: "What is it for?",
        },
        {
          title: ["from nine to five"],
          note: "from 和 to 都輕輕帶過",
          figure: "nine-oclock",
          speech: "I work from nine to five.",
        },
        {
          title: ["I want to go."],
          note: "to 輕讀 [tə]",
          figure: "luggage",
          speech: "I want to go.",
        },
        {
          title: ["at the station"],
          note: "at 輕讀 [ət]",
          figure: "station",
          speech: "I'm at the station.",
        },
        {
          title: ["Look at me!"],
          note: "Look 重，at 輕",
          figure: "eyes",
          speech: "Look at me!",
        },
        {
          title: ["some cake"],
          note: "some 輕讀 [səm]",
          figure: "shortcake",
          speech: "Would you like some cake?",
        },
        {
          title: ["He has gone home."],
          note: "助動詞 has 輕輕帶過",
          figure: "house",
          speech: "He has gone home.",
        },
        {
          title: ["What have you done?"],
          note: "have 輕讀 [əv]",
          figure: "face-with-open-mouth",
          speech: "What have you done?",
        },
        {
          title: ["Do you like it?"],
          note: "do you 又快又輕",
          figure: "red-heart",
          speech: "Do you like it?",
        },
        {
          title: ["Tell her I called."],
          note: "her 的 h 常常聽不到",
          figure: "telephone",
          speech: "Tell her I called.",
        },
        {
          title: ["換你說說看"],
          note: "Give him a cup of coffee.",
          figure: "hot-beverage",
          speech: "Give him a cup of coffee.",
        },
        {
          title: ["輕的，是文法的字"],
          note: "介系詞、冠詞、助動詞、代名詞",
          figure: "feather",
          speech: "Of. A. Can. Him.",
        },
        {
          title: ["重的，是意思的字"],
          note: "名詞、動詞、形容詞、副詞",
          figure: "drum",
          speech: "Coffee. Swim. Happy. Slowly.",
        },
        {
          title: ["先抓住重音，", "小字就不會漏掉"],
          figure: "trophy",
          speech: "Listen for the beat.",
        },
      ],
    },
  },
  {
    ...book,
    version: "AAZ",
    page: "012",
    title: "連音：兩個字，一口氣",
    teacher: "林思妤",
    film: {
      tone: tones.blue,
      slides: [
        { title: ["兩個字，一口氣"], figure: "link", speech: "Two words, one breath." },
        {
          title: ["an apple"],
          note: "聽起來像 a napple",
          figure: "red-apple",
          speech: "An apple.",
        },
        {
          title: ["Pick it up."],
          note: "聽起來像 pi-ki-tup",
          figure: "package",
          speech: "Pick it up.",
        },
        {
          title: ["Turn off the light."],
          note: "turn off 連成 tur-noff",
          figure: "light-bulb",
          speech: "Turn off the light.",
        },
        {
          title: ["換你說說看"],
          note: "Put it on.",
          figure: "t-shirt",
          speech: "Put it on.",
        },
        { title: ["子音遇到母音，", "就連在一起"], figure: "chains" },
      ],
    },
  },
  {
    ...book,
    version: "AAZ",
    page: "013",
    title: "語調：句尾往上還是往下？",
    teacher: "Daniel Reed",
    film: {
      tone: tones.orange,
      slides: [
        { title: ["句尾往上，", "還是往下？"], figure: "musical-score" },
        {
          title: ["Are you ready?"],
          note: "答 yes 或 no 的問句：往上",
          figure: "chart-increasing",
          speech: "Are you ready?",
        },
        {
          title: ["Where do you live?"],
          note: "wh- 開頭的問句：往下",
          figure: "houses",
          speech: "Where do you live?",
        },
        {
          title: ["Tea or coffee?"],
          note: "先往上，最後往下",
          figure: "hot-beverage",
          speech: "Tea, or coffee?",
        },
        {
          title: ["換你說說看"],
          note: "Is it cold outside?",
          figure: "snowflake",
          speech: "Is it cold outside?",
        },
      ],
    },
  },
  {
    ...book,
    version: "ABZ",
    page: "001",
    title: "慢速：一拍一拍說",
    teacher: "Daniel Reed",
    film: {
      tone: tones.green,
      speed: 90,
      slides: [
        { title: ["慢慢來，一拍一拍說"], figure: "snail", speech: "Slowly, please." },
        { title: ["I'd LIKE"], note: "第一拍", figure: "drum", speech: "I'd like" },
        {
          title: ["a CUP"],
          note: "第二拍",
          figure: "teacup-without-handle",
          speech: "a cup",
        },
        { title: ["of TEA"], note: "第三拍", figure: "teapot", speech: "of tea." },
        {
          title: ["I'd LIKE a CUP of TEA."],
          note: "三拍連起來",
          figure: "musical-notes",
          speech: "I'd like a cup of tea.",
        },
      ],
    },
  },
];

/** Tells the video from all others, and names its file. */
export function uidOf(lesson: Lesson): string {
  // The lesson must be an object out of the array itself, since indexOf compares by identity. A
  // copy with equal fields isn't found: indexOf gives -1, and the name would end in 0, a number
  // that no listed lesson gets.
  const { serial, version, page } = lesson;
  // Keeps the lessons of the same page in list order. For the lesson on linked sounds this leaves
  // two, both on page "012" of "AAZ"; for the one on intonation, on page "013", just itself.
  const ofPage = lessons.filter(
    (each) => each.serial === serial && each.version === version && each.page === page,
  );
  // The rank counts from 1. The lesson on linked sounds is at index 1 of its page, which gives
  // KIVTEST000001-AAZ-012-2. Putting a new lesson ahead of it on that page would make it number 3
  // and pass its old name to another video, so add new ones after those of the same page, or
  // record again. Lessons on other pages don't shift it.
  return `${serial}-${version}-${page}-${ofPage.indexOf(lesson) + 1}`;
}

/**
 * Leaves out the rank, so both lessons of page "012" pass the same three values. It names the page
 * they belong to and can't stand in for uidOf where one video is meant.
 */
export const codeOfLesson = ({ serial, version, page }: Lesson) =>
  pageCode(serial, version, page);
