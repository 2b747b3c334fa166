import { fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { StyleSheet } from "react-native";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { goTo } from "@/kit/navigation";
import { current } from "@/data/current";
import { Header } from "./Header";

jest.mock("@/kit/navigation", () => ({ goTo: jest.fn() }));

const noInsets = { top: 0, bottom: 0, left: 0, right: 0 };
const phone = { insets: noInsets, frame: { x: 0, y: 0, width: 390, height: 844 } };

const show = () =>
  render(<Header themeColor="#CF021A" title="KIV" />, {
    wrapper: ({ children }) => (
      <SafeAreaProvider initialMetrics={phone}>{children}</SafeAreaProvider>
    ),
  });

test("phones cut nothing off the way back: its line is higher than its letters", () => {
  show();
  const { fontSize, lineHeight } = StyleSheet.flatten(
    screen.getByText("< 返回").props.style,
  );
  expect(lineHeight).toBeGreaterThan(fontSize * 1.25);
});

test.each([
  ["a guest", "temp_user", ["MemberLogin", { isAppDBDownloaded: true }]],
  ["a member", "42", ["QR"]],
])("the scanner's icon, for %s", async (_who, uid, route) => {
  current.userID = uid;
  show();

  fireEvent.press(screen.getByRole("button", { name: "掃描 QR Code" }));
  await waitFor(() => expect(goTo).toHaveBeenLastCalledWith(...route));
});
