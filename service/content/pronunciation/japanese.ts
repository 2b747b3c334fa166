import type { Guide, Letter, LetterSet } from "./types";

/** A row of the table: its letters in hiragana, and how they are written in Latin letters. */
function row(hiragana: string, latin: string): LetterSet {
  const letters = hiragana.split(" ");
  const sounds = latin.split(" ");
  return {
    title: `${letters[0]}行`,
    letters: letters.map((letter, index): Letter => {
      const katakana = katakanaOf(letter);
      // The voice takes は and へ for particles, and pronounces them so.
      return [`${letter} ${katakana}`, sounds[index], katakana];
    }),
  };
}

/** The two alphabets stand in the same order, 96 places apart. */
const katakanaOf = (hiragana: string) =>
  hiragana.replace(/[ぁ-ゖ]/g, (letter) =>
    String.fromCharCode(letter.charCodeAt(0) + 96),
  );

export const japanese: Guide = {
  id: "japanese",
  language: "日語",
  languageId: "6",
  sheets: [
    {
      sheet: "清音",
      sets: [
        row("あ い う え お", "a i u e o"),
        row("か き く け こ", "ka ki ku ke ko"),
        row("さ し す せ そ", "sa shi su se so"),
        row("た ち つ て と", "ta chi tsu te to"),
        row("な に ぬ ね の", "na ni nu ne no"),
        row("は ひ ふ へ ほ", "ha hi fu he ho"),
        row("ま み む め も", "ma mi mu me mo"),
        row("や ゆ よ", "ya yu yo"),
        row("ら り る れ ろ", "ra ri ru re ro"),
        row("わ を ん", "wa o n"),
      ],
    },
    {
      sheet: "濁音",
      sets: [
        row("が ぎ ぐ げ ご", "ga gi gu ge go"),
        row("ざ じ ず ぜ ぞ", "za ji zu ze zo"),
        row("だ ぢ づ で ど", "da ji zu de do"),
        row("ば び ぶ べ ぼ", "ba bi bu be bo"),
        row("ぱ ぴ ぷ ぺ ぽ", "pa pi pu pe po"),
      ],
    },
    {
      sheet: "拗音",
      sets: [
        row("きゃ きゅ きょ", "kya kyu kyo"),
        row("しゃ しゅ しょ", "sha shu sho"),
        row("ちゃ ちゅ ちょ", "cha chu cho"),
        row("にゃ にゅ にょ", "nya nyu nyo"),
        row("ひゃ ひゅ ひょ", "hya hyu hyo"),
        row("みゃ みゅ みょ", "mya myu myo"),
        row("りゃ りゅ りょ", "rya ryu ryo"),
        row("ぎゃ ぎゅ ぎょ", "gya gyu gyo"),
        row("じゃ じゅ じょ", "ja ju jo"),
        row("びゃ びゅ びょ", "bya byu byo"),
        row("ぴゃ ぴゅ ぴょ", "pya pyu pyo"),
      ],
    },
  ],
};
