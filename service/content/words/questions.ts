import { createHash } from "node:crypto";
import type { Language } from "./languages";
import { gapIn, written } from "./markup";
import type { Row } from "./script";

/** What a question about a word may show; other words lend it as a wrong choice. */
type Facts = {
  row: Row;
  level: string;
  kind: string;
  word: string;
  meaning: string;
  phonetic: string;
  gap: { answer: string; question: string };
};

/** Questions of all five kinds for every word of a book. */
export function questionRows(rows: Row[], language: Language): Row[] {
  const words = rows.map((row) => factsOf(row, language));
  return words.flatMap((word) => {
    const { row, meaning, phonetic, gap } = word;
    const questionAbout = (
      type: string,
      question: string,
      answer: string,
      wrong = "",
    ) => ({
      level_code: row.level_code,
      word_code: row.word_code,
      word: row.word,
      type,
      question,
      option: wrong,
      answer,
      mp3_url: row[language.wordSound],
    });
    const choices = (type: string, show: (other: Facts) => string) =>
      wrongChoices(word, words, type, show).join("|");
    const wordOf = (other: Facts) => other.word;

    return [
      questionAbout(
        "sentence",
        gap.question,
        gap.answer,
        choices("sentence", (other) => other.gap.answer),
      ),
      questionAbout("listening", "", word.word, choices("listening", wordOf)),
      questionAbout("creading", meaning, word.word, choices("creading", wordOf)),
      questionAbout(
        "ereading",
        `${word.word} [${phonetic}]`,
        meaning,
        choices("ereading", (other) => other.meaning),
      ),
      questionAbout("spelling", meaning, written(word.word)),
    ];
  });
}

function factsOf(row: Row, language: Language): Facts {
  const word = String(row.word);
  const gap = language.sentences
    .map((column) => gapIn(String(row[column] ?? "")))
    .find(Boolean);
  if (!gap) throw new Error(`No sentence of "${word}" has exactly one {…}`);
  // "Boil the potatoes" asks for "boil": its capital would give the answer away.
  const answer =
    word[0] === word[0].toLowerCase() ? uncapitalised(gap.answer) : gap.answer;
  return {
    row,
    level: String(row.level_code),
    kind: language.kind(row),
    word,
    meaning: language.meaning(row),
    phonetic: String(row[language.phonetic]),
    gap: { ...gap, answer },
  };
}

const uncapitalised = (text: string) => text[0].toLowerCase() + text.slice(1);

const wanted = 3;

/**
 * Three texts of other words that are not right too. A sentence may suit several words of one
 * subject, so its choices come from the other levels; elsewhere those of the same level are
 * the better test.
 */
function wrongChoices(
  word: Facts,
  words: Facts[],
  type: string,
  show: (word: Facts) => string,
): string[] {
  const isFitting = (other: Facts) =>
    (other.level === word.level) === (type !== "sentence");
  const distance = (other: Facts) =>
    Number(!isFitting(other)) + Number(other.kind !== word.kind) * 2;
  // Looks drawn by lot, yet is the same in every build.
  const lot = (other: Facts) => hash(`${type} ${word.word} ${other.word}`);

  const choices = words
    .filter((other) => !isAlsoRight(other, word))
    .filter((other) => type !== "sentence" || isFitting(other))
    .map((other) => ({ text: show(other), distance: distance(other), lot: lot(other) }))
    .sort((a, b) => a.distance - b.distance || a.lot.localeCompare(b.lot))
    .map(({ text }) => text);
  const found = [...new Set(choices)].slice(0, wanted);
  if (found.length < wanted) throw new Error(`Too few wrong choices for "${word.word}"`);
  return found;
}

/** True for the word itself, and for one that sounds alike or shares a meaning. */
function isAlsoRight(other: Facts, word: Facts): boolean {
  const meanings = meaningsIn(word.meaning);
  return (
    other.word === word.word ||
    other.phonetic === word.phonetic ||
    other.gap.answer === word.gap.answer ||
    meaningsIn(other.meaning).some((meaning) => meanings.includes(meaning))
  );
}

const meaningsIn = (text: string) => text.split(/[；，、（）]/).filter(Boolean);

const hash = (text: string) => createHash("sha256").update(text).digest("hex");
