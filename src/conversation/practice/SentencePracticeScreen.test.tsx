import { fireEvent, screen } from "@testing-library/react-native";
import { AccessibilityInfo } from "react-native";
import { createStore } from "redux";
import { rootReducer } from "@/app/store";
import { showPages } from "../../../test/showPages";
import { SentencePracticeScreen } from "./SentencePracticeScreen";

test("a screen reader says what comes before recording", () => {
  const sentence = { sentence: "Good morning", translate: "早安" };
  showPages(
    createStore(rootReducer),
    { SentencePractice: SentencePracticeScreen },
    { sentence, index: 0 },
  );
  fireEvent.press(screen.getByRole("button", { name: "錄音" }));
  expect(AccessibilityInfo.announceForAccessibility).toHaveBeenLastCalledWith(
    "先聽一遍，再錄音！",
  );
});
