import { fireEvent, screen, within } from "@testing-library/react-native";
import { Modal, Text } from "react-native";
import { createStore } from "redux";
import { showPages } from "../../../test/showPages";
import { PageBar } from "./PageBar";

const Player = () => (
  <PageBar
    albums={[]}
    version="AAA"
    page="001"
    onPreviousPage={() => {}}
    onNextPage={() => {}}
    onSetPage={() => {}}
    notice={<Text>Time is up</Text>}
  />
);

test("a notice lies in the open sheet, as an iPhone shows nothing beside it", () => {
  jest.useFakeTimers();
  showPages(
    createStore(() => ({})),
    { Player },
  );
  screen.getByText("Time is up");
  fireEvent.press(screen.getByRole("button", { name: "第001頁" }));
  expect(screen.getAllByText("Time is up")).toHaveLength(1);
  within(screen.UNSAFE_getByType(Modal)).getByText("Time is up");
});
