import { act } from "@testing-library/react-native";
import { createStore } from "redux";
import { rootReducer } from "@/app/store";
import { showPages } from "../../../test/showPages";
import { actionTypes } from "../state";
import { useSortedWords } from "./useSortedWords";

test("the words of an open list are read again when another day begins", () => {
  jest.useFakeTimers({ now: new Date(2026, 0, 1, 23, 59) });
  const store = createStore(rootReducer);
  const dispatch = jest.spyOn(store, "dispatch");
  const readings = () =>
    dispatch.mock.calls.filter(([{ type }]) => type === actionTypes.FETCH_WORDS_OF_LEVEL);
  const List = () => void useSortedWords("WEN01", "1");
  showPages(store, { WordsListScreen: List });
  expect(readings()).toHaveLength(1);

  act(() => jest.advanceTimersByTime(2 * 60_000));
  expect(readings()).toHaveLength(2);
});
