import { act, fireEvent, screen } from "@testing-library/react-native";
import { createStore } from "redux";
import { rootReducer } from "@/app/store";
import { useTranslate } from "@/i18n/LocalizationProvider";
import { showPages } from "../../../test/showPages";
import { WordHomePageScreen } from "./WordHomePageScreen";

jest.mock("../newArrival/NewArrivalScreen", () => ({ NewArrivalScreen: () => null }));
jest.mock("../topRank/TopRankScreen", () => ({
  TopRankScreen: () => jest.requireActual("react").createElement("Ranking"),
}));

test("the page on view outlasts a change of language", async () => {
  let localization: ReturnType<typeof useTranslate>;
  const Word = () => {
    localization = useTranslate();
    return <WordHomePageScreen />;
  };
  showPages(createStore(rootReducer), { Word });

  fireEvent.press(screen.getByRole("button", { name: "熱門排行" }));
  await act(() => localization.changeLanguage("English"));

  expect(screen.getByRole("button", { name: "Top List" })).toBeSelected();
  expect(screen.getByRole("header", { name: "Vocabulary-Top List" })).toBeVisible();
  expect(screen.UNSAFE_getByType("Ranking" as never)).toBeTruthy();
});
