import { render } from "@testing-library/react-native";
import { openKeyboard } from "../../../test/keyboard";
import { SmallPhone } from "../../../test/SmallPhone";
import { Sheet } from "./Sheet";

test("a sheet stands above the keyboard", async () => {
  render(
    <Sheet isOpen place="bottom" accessibilityLabel="Countries">
      {null}
    </Sheet>,
    { wrapper: SmallPhone },
  );
  expect(await openKeyboard({ y: 0, height: 568 })).toBe(253);
});
