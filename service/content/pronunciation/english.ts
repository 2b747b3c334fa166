/*
 * Describes the English pronunciation guide as plain data: sheets hold sets, sets hold letters,
 * and the first sheet also has a film. `sound` builds each letter as a triple of spelling,
 * bracketed sign and phoneme in double brackets; `consonant` does the same after adding a vowel to
 * the phoneme. guides.ts reads the triple by position: the first two go out as letter and sign,
 * the third is what gets spoken and what the sound's file name is derived from. So the order
 * inside the triple matters, and a changed phoneme can point to a different file.
 */
import { tones } from "../pictures/books";
import type { Guide, Letter } from "./types";

/** A usual spelling of a sound, its sign, and the phoneme of the voice. */
const sound = (letter: string, sign: string, phoneme: string): Letter => [
  letter,
  `[${sign}]`,
  `[[${phoneme}]]`,
];

/** Most consonants can only be heard before a vowel: the shortest one follows. */
const consonant = (letter: string, sign: string, phoneme: string) =>
  sound(letter, sign, `${phoneme}@`);

/**
 * Spellings repeat within a sheet: a stands for both [æ] and [ə], th for [θ] and [ð], so a
 * spelling alone doesn't identify a letter. `consonant("ch", "tʃ", "tS")` gives ch, [tʃ] and
 * [[tS@]]. ng goes through `sound` instead, with a vowel before it, since no English syllable
 * begins with [ŋ]. Each character of a sign, brackets included, needs an entry in kkGlyphs.json,
 * or a test fails; the sign of g is the phonetic ɡ, another character than the plain g of its
 * phoneme. The film belongs to the first sheet, so its name is english-1, like its poster's.
 */
export const english: Guide = {
  id: "english",
  language: "英文",
  languageId: "1",
  sheets: [
    {
      sheet: "母音",
      sets: [
        {
          title: "嘴角往兩邊",
          letters: [
            sound("ee", "i", "i:"),
            sound("i", "ɪ", "I;"),
            sound("ay", "e", "eI"),
            sound("e", "ɛ", "E"),
            sound("a", "æ", "a"),
          ],
        },
        {
          title: "嘴巴張開",
          letters: [sound("o", "ɑ", "A:"), sound("u", "ʌ", "V"), sound("a", "ə", "@")],
        },
        {
          title: "嘴唇變圓",
          letters: [
            sound("aw", "ɔ", "O:"),
            sound("oa", "o", "oU"),
            sound("u", "ʊ", "U"),
            sound("oo", "u", "u:"),
          ],
        },
        {
          title: "捲起舌頭",
          letters: [sound("ir", "ɝ", "3:"), sound("er", "ɚ", "3")],
        },
        {
          title: "兩個音連著念",
          letters: [
            sound("ie", "aɪ", "aI"),
            sound("ow", "aʊ", "aU"),
            sound("oy", "ɔɪ", "OI"),
          ],
        },
      ],
      film: {
        tone: tones.blue,
        slides: [
          {
            title: ["長得像，聽起來不一樣"],
            note: "三組容易混淆的母音",
            figure: "ear",
            speech: "Listen carefully.",
          },
          {
            title: ["sheep"],
            note: "[i]：嘴角用力往兩邊拉",
            figure: "ewe",
            speech: "Sheep.",
          },
          {
            title: ["ship"],
            note: "[ɪ]：嘴巴放鬆，短短一聲",
            figure: "ship",
            speech: "Ship.",
          },
          {
            title: ["bed"],
            note: "[ɛ]：嘴巴半開",
            figure: "bed",
            speech: "Bed.",
          },
          {
            title: ["bad"],
            note: "[æ]：下巴再往下，嘴巴更大",
            figure: "thumbs-down",
            speech: "Bad.",
          },
          {
            title: ["pool"],
            note: "[u]：嘴唇又圓又緊",
            figure: "person-swimming",
            speech: "Pool.",
          },
          {
            title: ["pull"],
            note: "[ʊ]：嘴唇放鬆",
            figure: "knot",
            speech: "Pull.",
          },
          {
            title: ["換你說說看"],
            note: "sheep, ship — pool, pull",
            figure: "speaking-head",
            speech: "Sheep, ship. Pool, pull.",
          },
        ],
      },
    },
    {
      sheet: "子音",
      sets: [
        {
          title: "氣流衝出來",
          letters: [
            consonant("p", "p", "p"),
            consonant("b", "b", "b"),
            consonant("t", "t", "t"),
            consonant("d", "d", "d"),
            consonant("k", "k", "k"),
            consonant("g", "ɡ", "g"),
            consonant("ch", "tʃ", "tS"),
            consonant("j", "dʒ", "dZ"),
          ],
        },
        {
          title: "氣流擦過去",
          letters: [
            consonant("f", "f", "f"),
            consonant("v", "v", "v"),
            consonant("th", "θ", "T"),
            consonant("th", "ð", "D"),
            consonant("s", "s", "s"),
            consonant("z", "z", "z"),
            consonant("sh", "ʃ", "S"),
            consonant("s", "ʒ", "Z"),
            consonant("h", "h", "h"),
          ],
        },
        {
          title: "聲音從鼻子出來",
          letters: [
            consonant("m", "m", "m"),
            consonant("n", "n", "n"),
            sound("ng", "ŋ", "IN"),
          ],
        },
        {
          title: "滑到下一個音",
          letters: [
            consonant("l", "l", "l"),
            consonant("r", "r", "r"),
            consonant("w", "w", "w"),
            consonant("y", "j", "j"),
          ],
        },
      ],
    },
  ],
};
