import { render, screen } from "@testing-library/react-native";
import { Provider } from "react-redux";
import { legacy_createStore as createStore } from "redux";
import { SmallPhone } from "../../../test/SmallPhone";
import { RelateWordPopup } from "./RelateWordPopup";

test("a related word stands there as the service names it", () => {
  const english = { word_code: "1", word: "to eat", verb: "吃" };
  render(
    <Provider store={createStore(() => ({}))}>
      <RelateWordPopup open data={[{ id: 1, word: "ate", english }]} onClose={() => {}} />
    </Provider>,
    { wrapper: SmallPhone },
  );
  expect(screen.getByRole("button", { name: "ate 吃" })).toBeOnTheScreen();
});
