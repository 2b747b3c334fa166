import { fireEvent, render, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { ErrorBoundary } from "./ErrorBoundary";

jest.mock("@/platform/crashReports", () => ({ recordError: jest.fn() }));
jest.mock("@/platform/log");

test("a drawing failure is shown, and trying again draws everything anew", () => {
  let isBroken = true;
  const Screen = () => {
    if (isBroken) throw new Error("no such word");
    return <Text>words</Text>;
  };
  jest.spyOn(console, "error").mockImplementation(() => {});
  render(
    <ErrorBoundary>
      <Screen />
    </ErrorBoundary>,
  );
  screen.getByText("Something happened!");
  screen.getByText("Error: no such word");

  isBroken = false;
  fireEvent.press(screen.getByRole("button", { name: "Try again" }));
  screen.getByText("words");
});
