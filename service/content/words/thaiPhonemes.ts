/**
 * Thai phonetic signs as phonemes of espeak-ng, whose Thai voice knows the sounds and tones
 * but hardly the script. Syllables are parted by blanks or dots: "kʰâːw pʰàt".
 */
export function thaiPhonemes(phonetic: string): string {
  const phrases = phonetic.split(/[,.?!]+ +/).map((phrase) => {
    const syllables = phrase.split(/[ .]+/).filter(Boolean);
    return `[[${syllables.map(syllable).join(" ")}]]`;
  });
  return phrases.join(", ");
}

/** The voice's tone numbers; the first of two vowels has the beginning of the tone. */
const tones = {
  rising: { mark: "\u030c", whole: 1, beginning: 2 },
  low: { mark: "\u0300", whole: 2, beginning: 2 },
  high: { mark: "\u0301", whole: 4, beginning: 4 },
  falling: { mark: "\u0302", whole: 5, beginning: 4 },
};
const middleTone = { whole: 6, beginning: 6 };

const sounds: [sign: RegExp, phoneme: string][] = [
  [/tɕʰ/g, "tS"],
  [/tɕ/g, "tS;"],
  [/([kpt])ʰ/g, "$1_h"],
  [/ŋ/g, "N"],
  [/ʔ/g, "?"],
  [/ɯ/g, "W"],
  [/ɤ/g, "@"],
  [/ɔ/g, "O"],
  [/ɛ/g, "E"],
  [/ː/g, ":"],
];

function syllable(signs: string): string {
  const letters = signs.normalize("NFD");
  const tone =
    Object.values(tones).find(({ mark }) => letters.includes(mark)) ?? middleTone;
  const phonemes = sounds.reduce(
    (text, [sign, phoneme]) => text.replace(sign, phoneme),
    letters.replace(/[\u0300-\u030c]/g, ""),
  );
  // Stress stands before the vowel, its tone behind it.
  return phonemes.replace(/([aeiouWOE@]:?)([aeiouWOE@]?)/, (_, first, second) =>
    second
      ? `'${first}${tone.beginning}${second}${tone.whole}`
      : `'${first}${tone.whole}`,
  );
}
