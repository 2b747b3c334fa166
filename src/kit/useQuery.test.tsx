import { act, fireEvent, screen } from "@testing-library/react-native";
import { Text } from "react-native";
import { combineReducers, legacy_createStore as createStore } from "redux";
import { changeBook, showBookPage } from "../../test/bookPage";
import { reducer as user } from "./slices/user";
import { useParams } from "./useParams";
import { useQuery } from "./useQuery";

jest.mock("@/platform/log");

const read = jest.fn<Promise<string>, [string]>();

function Book() {
  const { bookCode } = useParams<"ShopGuide">();
  const { data, status, load } = useQuery(() => read(bookCode), bookCode);
  return <Text onPress={load}>{`${data} ${status}`}</Text>;
}

const readAgain = () => fireEvent.press(screen.getByText(/ready|failed/));

beforeEach(async () => {
  read.mockReset().mockImplementation(async (bookCode) => `about ${bookCode}`);
  showBookPage(Book, createStore(combineReducers({ user })));
  await screen.findByText("about 1 ready");
});

test("what is on view stays while it is read again, and when that fails", async () => {
  read.mockRejectedValueOnce(new Error("closed"));
  readAgain();
  screen.getByText("about 1 ready");
  await screen.findByText("about 1 failed");

  readAgain();
  await screen.findByText("about 1 ready");
});

test("it does not stand for another thing that can't be read", async () => {
  read.mockRejectedValueOnce(new Error("closed"));
  await changeBook("2");
  await screen.findByText("null failed");
});

test("a late answer is dropped", async () => {
  let answer = (_text: string) => {};
  read.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  await changeBook("2");
  screen.getByText("null loading");
  await changeBook("3");
  await act(async () => answer("about 2"));
  await screen.findByText("about 3 ready");
});
