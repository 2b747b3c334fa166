import { fireEvent, render, screen } from "@testing-library/react-native";
import { AccessibilityInfo } from "react-native";
import type { SentenceExamQuestion } from "../list/state";
import { Exam } from "./Exam";

test("a screen reader says which word is wrong, and when the sentence is right", () => {
  const exam = {
    type: "reading",
    sentence: "Good morning",
    words: [
      { word: "Good", position: 0 },
      { word: "morning", position: 1 },
    ],
  } as unknown as SentenceExamQuestion;
  render(<Exam exam={exam} onEnd={() => {}} />);
  const press = (word: string) =>
    fireEvent.press(screen.getAllByRole("button", { name: word }).at(-1)!);
  const said = jest.mocked(AccessibilityInfo.announceForAccessibility).mock.calls;

  press("morning");
  expect(said).toEqual([["答錯"]]);
  press("morning");
  press("Good");
  expect(said).toHaveLength(1);
  press("morning");
  expect(said.slice(1)).toEqual([["答對了！"]]);
});
