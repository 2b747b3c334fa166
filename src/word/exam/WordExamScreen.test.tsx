import { createStore } from "redux";
import { rootReducer } from "@/app/store";
import { openKeyboard } from "../../../test/keyboard";
import { showPages } from "../../../test/showPages";
import { WordExamScreen } from "./WordExamScreen";

test("all of a word exam stands above the keyboard, below the header", async () => {
  const exam = { bookCode: "WEN01", levelCode: "1" };
  showPages(createStore(rootReducer), { WordExam: WordExamScreen }, exam);
  expect(await openKeyboard({ y: 79, height: 489 })).toBe(253);
});
