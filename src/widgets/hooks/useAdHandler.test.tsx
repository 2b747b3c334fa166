import { renderHook } from "@testing-library/react-native";
import { goTo } from "@/kit/navigation";
import { addLogs } from "@/data/client/device";
import { Word } from "@/data/words/Word";
import { showAlert } from "@/platform/alert";
import { currentNetwork } from "@/platform/network";
import { useAdHandler } from "./useAdHandler";

jest.mock("@/kit/navigation", () => ({ goTo: jest.fn() }));
jest.mock("@/data/client/device", () => ({ addLogs: jest.fn() }));
jest.mock("@/data/words/Word", () => ({ Word: { isWordBookDownloaded: jest.fn() } }));
jest.mock("@/platform/alert", () => ({ showAlert: jest.fn() }));
jest.mock("@/platform/network", () => ({ currentNetwork: jest.fn() }));

const book = {
  code: "ENG1",
  slogan: "Waves",
  author: "",
  description: "",
  html_content: "",
  image_url: "",
  download_times: 0,
};
const handler = () => renderHook(() => useAdHandler()).result.current;

test("offline the action waits for nothing, and the fallback for the button", async () => {
  jest.mocked(currentNetwork).mockResolvedValue({
    isReachable: false,
    kind: "wifi",
  });
  const [action, fallback] = [jest.fn(), jest.fn()];
  await handler().checkNetConnection(action, fallback);
  expect(fallback).not.toHaveBeenCalled();

  jest.mocked(showAlert).mock.lastCall?.[0].buttons[0].onPress?.();
  expect(fallback).toHaveBeenCalledTimes(1);
  expect(action).not.toHaveBeenCalled();
});

test("a book on the phone opens its levels, any other its download", async () => {
  const { openAdvertisedWordBook } = handler();
  const route = { bookData: book, bookTitle: "Waves", bookCode: "ENG1" };

  jest.mocked(Word.isWordBookDownloaded).mockResolvedValueOnce(true);
  await openAdvertisedWordBook(book);
  expect(goTo).toHaveBeenLastCalledWith("Unlock", { ...route, bookId: null });
  expect(addLogs).not.toHaveBeenCalled();

  jest.mocked(Word.isWordBookDownloaded).mockResolvedValueOnce(false);
  await openAdvertisedWordBook(book);
  expect(goTo).toHaveBeenLastCalledWith("WordDownloadScreen", route);
  expect(addLogs).toHaveBeenCalledTimes(1);
});
