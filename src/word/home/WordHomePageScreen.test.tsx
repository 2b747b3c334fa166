import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { createStore } from "redux";
import { rootReducer } from "@/app/store";
import { LocalizationProvider, useTranslate } from "@/i18n/LocalizationProvider";
import { WordHomePageScreen } from "./WordHomePageScreen";

jest.mock("../newArrival/NewArrivalScreen", () => ({ NewArrivalScreen: () => null }));
jest.mock("../topRank/TopRankScreen", () => ({
  TopRankScreen: () => jest.requireActual("react").createElement("Ranking"),
}));

const Stack = createNativeStackNavigator();

test("the page on view outlasts a change of language", async () => {
  let localization: ReturnType<typeof useTranslate>;
  const Word = () => {
    localization = useTranslate();
    return <WordHomePageScreen />;
  };
  render(
    <Provider store={createStore(rootReducer)}>
      <LocalizationProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Word" component={Word} />
          </Stack.Navigator>
        </NavigationContainer>
      </LocalizationProvider>
    </Provider>,
  );

  fireEvent.press(screen.getByRole("button", { name: "熱門排行" }));
  await act(() => localization.changeLanguage("English"));

  expect(screen.getByRole("button", { name: "Top List" })).toBeSelected();
  expect(screen.getByRole("header", { name: "Vocabulary-Top List" })).toBeVisible();
  expect(screen.UNSAFE_getByType("Ranking" as never)).toBeTruthy();
});
