import { render } from "@testing-library/react-native";
import type { ReactElement } from "react";
import { openAddress } from "./addresses";
import { HtmlView } from "./html";
import { PlayerFrame } from "./playerFrame";

jest.mock("./addresses", () => ({ openAddress: jest.fn() }));
beforeEach(() => jest.mocked(openAddress).mockClear());

/** What the phone's browser view asks before it goes to an address. */
type Question = { url: string; isTopFrame?: boolean };

function show(page: ReactElement) {
  const { onShouldStartLoadWithRequest: asks, onLoad } = render(page).UNSAFE_getByType(
    "WebView" as never,
  ).props;
  return { asks: asks as (question: Question) => boolean, onLoad: onLoad as () => void };
}

const away = "https://elsewhere.example/";

// Android doesn't say which frame it is, and asks for the page alone.
test.each<[string, Question, boolean]>([
  ["the text itself", { url: "about:blank" }, true],
  ["a link on Android", { url: away }, false],
  ["a link on an iPhone", { url: away, isTopFrame: true }, false],
  ["a player inside the text", { url: away, isTopFrame: false }, true],
])("an HTML text and %s", (_, question, staysInside) => {
  expect(show(<HtmlView html="" />).asks(question)).toBe(staysInside);
  expect(openAddress).toHaveBeenCalledTimes(staysInside ? 0 : 1);
});

test("a player's site may redirect until it has loaded, then links leave", () => {
  const { asks, onLoad } = show(<PlayerFrame address="https://videos.example/1" />);
  expect(asks({ url: "https://www.videos.example/1/" })).toBe(true);
  expect(asks({ url: "market://details" })).toBe(false);
  onLoad();
  expect(asks({ url: away })).toBe(false);
  expect(openAddress).toHaveBeenLastCalledWith(away);
  expect(asks({ url: away, isTopFrame: false })).toBe(true);
});
