import { runSaga, stdChannel } from "redux-saga";
import type { Action } from "redux";
import { all, call, put, takeEvery } from "typed-redux-saga";
import { actions as examArea } from "@/exam/taking/state";
import { actions as myWordBook } from "@/mybooks/wordBooks/state";
import type { ExamQuestion } from "@/data/client/examQuestions";
import { actions as tabBar } from "@/kit/slices/tabBar";
import { rootReducer } from "./store";
import type { RootState } from "./store";
import { nothingLoaded } from "@/kit/loaded";
import { runApart } from "./workers";

const start = rootReducer(undefined, { type: "start" });
const after = (...actions: Action[]) => actions.reduce(rootReducer, start);

/** The slices that differ from those of a fresh start. */
const changed = (state: RootState) =>
  Object.entries(state)
    .filter(([key, slice]) => slice !== start[key as keyof RootState])
    .map(([key]) => key);

test.each([
  ["nobody's action", { type: "nobody/KNOWS" }, []],
  ["a type with another slice's prefix", tabBar.setAnimation(false), ["tabBar"]],
  ["a list of own books", myWordBook.updateState(nothingLoaded), ["myWordBook"]],
])("%s changes only its own slices", (_name, action, slices) => {
  expect(changed(after(action))).toEqual(slices);
});

test("an animated tab bar is one whose animation is not disabled", () => {
  expect(after(tabBar.setAnimation(false)).tabBar).toEqual({ disableAnimation: true });
  expect(after(tabBar.setAnimation(true)).tabBar).toEqual({ disableAnimation: false });
});

test("a page with several questions is named after the current one", () => {
  const page = { code: "Q2", content: [{ code: "Q2-1" }, { code: "Q2-2" }] };
  const examQuestions = [{ code: "Q1" }, page] as ExamQuestion[];
  const load = examArea.updateState({ examQuestions });

  expect(after(load, examArea.goto(0)).examArea).toMatchObject({ pageCode: "Q1" });
  expect(after(load, examArea.goto(1, 1)).examArea).toMatchObject({ pageCode: "Q2-2" });
});

test("a reset exam keeps its settings and nothing else", () => {
  const { examArea: exam } = after(
    examArea.updateState({ bookCode: "E01", firstListeningIndex: 3 }),
    examArea.setPause(true),
    examArea.reset(),
  );
  const examSettings = { ...start.examArea.examSettings, pause: true };
  expect(exam).toEqual({ ...start.examArea, examSettings });
});

test("workers go on when those of another slice end in an error", () => {
  const logged = jest.spyOn(console, "error").mockImplementation();
  const channel = stdChannel<Action>();
  const answers: Action[] = [];

  runSaga({ channel, dispatch: (action: Action) => answers.push(action) }, function* () {
    yield* all([
      call(runApart, "broken", function* () {
        yield* takeEvery("tap", () => {
          throw new Error("broken");
        });
      }),
      call(runApart, "sound", function* () {
        yield* takeEvery("tap", function* () {
          yield* put({ type: "answer" });
        });
      }),
    ]);
  });
  channel.put({ type: "tap" });
  channel.put({ type: "tap" });

  expect(answers).toHaveLength(2);
  expect(logged).toHaveBeenCalledTimes(1);
});
