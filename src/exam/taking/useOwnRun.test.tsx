import { act } from "@testing-library/react-native";
import { createStore } from "redux";
import { rootReducer } from "@/app/store";
import { goBack, goTo } from "@/kit/navigation";
import { Nothing, showPages } from "../../../test/showPages";
import { openEarlierResult } from "./openRun";
import { actions } from "./state";
import { useOwnRun } from "./useOwnRun";

function Exam() {
  useOwnRun(() => {});
  return null;
}

test("what changes in a covered exam is still there after an earlier result", () => {
  const store = createStore(rootReducer);
  const run = { startTime: new Date(1), examQuestions: [], recordId: 7 };
  store.dispatch(actions.updateState(run));
  showPages(store, {
    ExamScreen: Exam,
    ExamExplanationScreen: Nothing,
    Search: Nothing,
    ExamResultScreen: Nothing,
  });
  const note = { code: "101", note: "typed" };
  act(() => goTo("ExamExplanationScreen"));
  act(() => void store.dispatch(actions.updateNotes(note)));
  act(() => goTo("Search"));
  act(() => {
    store.dispatch(actions.reset());
    const earlier = { startTime: new Date(0), examQuestions: [], recordId: 3, notes: {} };
    store.dispatch(actions.updateState({ ...earlier, examFinish: true }));
    openEarlierResult();
  });
  act(() => void goBack());
  act(() => void goBack());
  expect(store.getState().examArea).toMatchObject({ ...run, notes: { 101: note } });
});
