import { act, render } from "@testing-library/react-native";
import type { WebViewProps } from "react-native-webview";
import { HtmlView } from ".";

test("a text on a phone shows before its pictures, and tells once of each press", () => {
  jest.useFakeTimers();
  const press = jest.fn();
  const view = render(<HtmlView html="" onPicturePress={press} />);
  const shown = () => view.UNSAFE_getByType("WebView" as never).props as WebViewProps;

  const listeners: ((event: object) => void)[] = [];
  const page = {
    readyState: "loading",
    documentElement: { offsetHeight: 80 },
    addEventListener: (_: string, listener: () => void) => listeners.push(listener),
  };
  const postMessage = (data: string) =>
    shown().onMessage?.({ nativeEvent: { data } } as never);
  const run = (script = "") =>
    new Function("document", "window", "ResizeObserver", script)(
      page,
      { ReactNativeWebView: { postMessage }, addEventListener: () => {} },
      class {
        observe() {}
      },
    );

  run(shown().injectedJavaScriptBeforeContentLoaded);
  expect(shown().style).toMatchObject({ height: 0 });
  act(() => jest.advanceTimersByTime(1000));
  expect(shown().style).toMatchObject({ height: 80 });

  run(shown().injectedJavaScript);
  const target = { tagName: "IMG", src: "https://a.example/1.jpg", closest: () => null };
  listeners.forEach((tell) => tell({ target }));
  expect(press.mock.calls).toEqual([[target.src]]);
});
