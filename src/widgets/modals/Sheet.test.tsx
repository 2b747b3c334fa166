import { render } from "@testing-library/react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { openKeyboard } from "../../../test/keyboard";
import { Sheet } from "./Sheet";

test("a sheet stands above the keyboard", async () => {
  const insets = { top: 20, left: 0, right: 0, bottom: 0 };
  const frame = { x: 0, y: 0, width: 320, height: 568 };
  render(
    <SafeAreaProvider initialMetrics={{ insets, frame }}>
      <Sheet isOpen place="bottom" accessibilityLabel="Countries">
        {null}
      </Sheet>
    </SafeAreaProvider>,
  );
  expect(await openKeyboard(frame)).toBe(253);
});
