import type { DecoratedWord } from "@/data/words/DecoratedWord";

/** A swipe to the right says that the meaning on the card is the word's own. */
export type Side = "left" | "right";

export type Deck = {
  words: readonly DecoratedWord[];
  /** The place of the word that a round begins with. */
  start: number;
  /** How many cards are done, over all rounds. */
  turn: number;
  /** The words that were judged wrongly in this round: their cards show the true meaning. */
  revealed: ReadonlySet<string>;
};

type Judgement = {
  deck: Deck;
  /** What to record; null for a card that has had its answer in this round. */
  answer: boolean | null;
  comesBack: boolean;
  isEndOfRound: boolean;
};

/** The word of a turn. Behind the last one comes the first. */
export const wordAt = ({ words, start }: Deck, turn: number) =>
  words[(start + turn) % words.length];

/** What becomes of the deck when its top card is swiped to a side. */
export function judge(deck: Deck, side: Side): Judgement {
  const { id, cardExam } = wordAt(deck, deck.turn);
  const isRevealed = deck.revealed.has(id);
  const isRight = side === (isRevealed || cardExam.path ? "right" : "left");
  const answer = isRevealed ? null : isRight;
  if (!isRight) {
    const revealed = new Set([...deck.revealed, id]);
    return { deck: { ...deck, revealed }, answer, comesBack: true, isEndOfRound: false };
  }

  const turn = deck.turn + 1;
  const isEndOfRound = turn % deck.words.length === 0;
  const revealed = isEndOfRound ? new Set<string>() : deck.revealed;
  return { deck: { ...deck, turn, revealed }, answer, comesBack: false, isEndOfRound };
}
