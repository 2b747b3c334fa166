import { shuffle } from "../textTools";
import type { CardExam } from "./DecoratedWord";
import { textOf, type Meanings, type WordRow } from "./partOfSpeech";

type Entry = { word: WordRow; meanings: Meanings };

/**
 * A true/false card for each word of a list. About half show the meaning of another word. A card
 * never shows nothing, and one that can only show the word's own meaning says so.
 */
export function cardExams(entries: Entry[]): CardExam[] {
  const cards = entries.map(ownCard);
  const meanings = [...new Set(cards.map((card) => card.ans).filter(Boolean))];

  return cards.map((card) => {
    if (card.ans && Math.random() < 0.5) return card;
    const other = otherThan(card.ans, meanings);
    return other ? { ...card, path: false, chName: other } : card;
  });
}

function ownCard({ word, meanings }: Entry): CardExam {
  const [label = ""] = shuffle(Object.keys(meanings));
  const meaning = meanings[label] || textOf(word, "chinese_word").trim();
  return {
    id: textOf(word, "word_code"),
    enName: textOf(word, "word"),
    path: true,
    morphology: label,
    ans: meaning,
    chName: meaning,
    kk: textOf(word, "phonetic_kk") || textOf(word, "phonetic"),
  };
}

function otherThan(own: string, meanings: string[]): string | undefined {
  const others = meanings.filter((meaning) => meaning !== own);
  return others[Math.floor(Math.random() * others.length)];
}
