import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect, useRef, useState } from "react";
import { useStore } from "react-redux";
import { useAppSelector } from "@/kit/store";
import type { RootState } from "@/kit/store";
import { actions as word } from "../state";
import { orderOf, sortOrders } from "./options/sortOrders";

const random = 4;

/**
 * The words of a level in the chosen order. They are read again whenever the learner comes back:
 * cards, exams and details change what the list shows.
 */
export function useSortedWords(bookCode: string, levelCode: string) {
  const { dispatch, getState } = useStore<RootState>();
  const words = useAppSelector((state) => state.word.words);
  const [sort, setSort] = useState(0);
  const chosen = useRef(sort);

  useEffect(() => {
    const clear = () => void dispatch(word.updateState({ words: [] }));
    clear();
    return clear;
  }, [dispatch, bookCode, levelCode]);

  useFocusEffect(
    useCallback(() => {
      const shown = getState().word.words;
      const isShuffled = chosen.current === random && shown.length > 0;
      const order = isShuffled ? orderOf(shown) : sortOrders[chosen.current];
      dispatch(word.fetchWordsOfLevel(bookCode, levelCode, order));
    }, [dispatch, getState, bookCode, levelCode]),
  );

  const sortBy = (id: number) => {
    chosen.current = id;
    setSort(id);
    const sorted = [...getState().word.words];
    sortOrders[id](sorted);
    dispatch(word.updateState({ words: sorted }));
  };

  return { words, sort, sortBy };
}
