import { renderHook } from "@testing-library/react-native";
import { Dimensions } from "react-native";
import { SmallPhone } from "../../../test/SmallPhone";

test("on a phone that is held sideways at the start, headers begin as high as ever", async () => {
  const window = { width: 844, height: 390, scale: 3, fontScale: 1 };
  Dimensions.set({ window, screen: window });
  const { useTopMargin } = await import("./useTopMargin");

  const { result } = renderHook(useTopMargin, { wrapper: SmallPhone });
  expect(Math.round(result.current)).toBe(37);
});
