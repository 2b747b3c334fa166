import { screen } from "@testing-library/react-native";
import { createStore } from "redux";
import { rootReducer } from "@/app/store";
import { actions } from "@/shared/wordBooks/state";
import { showPages } from "../../../test/showPages";
import { SelectBar } from "./SelectBar";

test("the bar shows the language by which the books are filtered, whoever chose it", () => {
  const store = createStore(rootReducer);
  store.dispatch(
    actions.updateState({
      allBookLanguage: { key: "", status: "ready", data: ["英文", "日語"] },
      myCloudLanguageFilter: "日語",
    }),
  );
  showPages(store, { Cloud: () => <SelectBar type="myCloud" /> });
  screen.getByRole("button", { name: "日語" });
});
