import { act, screen } from "@testing-library/react-native";
import { createStore } from "redux";
import { rootReducer } from "@/app/store";
import { navigationRef } from "@/kit/navigation";
import { openKeyboard } from "../../../test/keyboard";
import { showPages } from "../../../test/showPages";
import { actions, type WordExam } from "./state";
import { WordExamScreen } from "./WordExamScreen";

const route = { bookCode: "WEN01", levelCode: "1" };

test("all of a word exam stands above the keyboard, below the header", async () => {
  showPages(createStore(rootReducer), { WordExam: WordExamScreen }, route);
  expect(await openKeyboard({ y: 79, height: 489 })).toBe(253);
});

test("a level without questions of the chosen kinds says so", () => {
  const store = createStore(rootReducer);
  showPages(store, { WordExam: WordExamScreen }, route);
  const { key } = navigationRef.getCurrentRoute()!;
  const data = { exams: [] as WordExam["exams"] } as WordExam;
  act(() => void store.dispatch(actions.hold(key, { key, status: "ready", data })));
  expect(screen.getByText("沒有資料")).toBeVisible();
});
