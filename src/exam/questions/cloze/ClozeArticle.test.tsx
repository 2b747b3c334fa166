import { fireEvent, render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { createStore } from "redux";
import { rootReducer } from "@/app/store";
import { ClozeArticle } from "./ClozeArticle";

test("on phones a blank is a link in the text, for VoiceOver to reach it", () => {
  const press = jest.fn();
  render(
    <Provider store={createStore(rootReducer)}>
      <ClozeArticle article="She {131} home {132}." onPress={press} />
    </Provider>,
  );
  fireEvent.press(screen.getByRole("link", { name: /132/ }));
  expect(press).toHaveBeenCalledWith(1);
});
