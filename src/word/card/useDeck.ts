import { useEffect, useRef, useState } from "react";
import { useStore } from "react-redux";
import type { RootState } from "@/kit/store";
import { actions as wordRecord } from "@/shared/wordRecord/state";
import { judge, wordAt } from "./judge";
import type { Deck, Side } from "./judge";

type Moves = {
  /** The top card was judged wrongly: it returns with its true meaning. */
  onComeBack: () => void;
  onEndOfRound: () => void;
};

/** The open list's words as a deck of cards. Each judgement is recorded once a round. */
export function useDeck(start: number, { onComeBack, onEndOfRound }: Moves) {
  const { dispatch, getState } = useStore<RootState>();
  // Kept from the start: the store may get another list while the cards are still on view.
  const [list] = useState(() => getState().word.list.data);
  const { bookCode = "", bookName = "", words = [] } = list ?? {};
  const [deck, setDeck] = useState<Deck>(() => ({
    words,
    start,
    turn: 0,
    revealed: new Set(),
  }));
  const [isFree, setIsFree] = useState(true);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const judgement = useRef<ReturnType<typeof judge>>(null);

  useEffect(() => () => clearTimeout(timer.current), []);

  const freeAfter = (pause: number) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsFree(true), pause);
  };

  const throwTop = (side: Side) => {
    setIsFree(false);
    const { answer, comesBack } = (judgement.current = judge(deck, side));
    if (!comesBack) freeAfter(1000);
    if (answer === null) return;
    const { id, chTitle, level_code } = wordAt(deck, deck.turn);
    dispatch(
      wordRecord.addOrReplace(
        bookCode,
        id,
        { answered: "word", isCorrect: answer, word: chTitle },
        level_code,
      ),
    );
  };

  const topIsGone = () => {
    if (!judgement.current) return;
    const { deck: next, comesBack, isEndOfRound } = judgement.current;
    setDeck(next);
    if (comesBack) {
      onComeBack();
      freeAfter(1200);
    }
    if (isEndOfRound) onEndOfRound();
  };

  return { bookCode, bookName, deck, isFree, throwTop, topIsGone };
}
