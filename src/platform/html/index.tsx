import { WebView } from "react-native-webview";
import type { WebViewMessageEvent } from "react-native-webview";
import { useIsCovered } from "../cover";
import { followLink, pageOf } from "./page";
import type { HtmlViewProps } from "./types";
import { useHeight } from "./useHeight";

/** The page's own policy keeps its scripts from running; this one comes from outside. */
const report = `
const tell = (what, value) => window.ReactNativeWebView.postMessage(what + " " + value);
const page = document.documentElement;
const measure = () => tell("height", page.offsetHeight);
// A view without a height may never be drawn, and would not notice its size.
measure();
new ResizeObserver(measure).observe(page);
document.addEventListener("click", ({ target }) => {
  if (target.tagName === "IMG" && !target.closest("a")) tell("picture", target.src);
});
`;

const namePictures = (label: string) => `
for (const picture of document.images) {
  if (picture.closest("a")) continue;
  picture.setAttribute("role", "button");
  picture.setAttribute("aria-label", ${JSON.stringify(label)});
}
`;

/** Shows HTML as high as it is. */
export function HtmlView({
  html,
  css,
  lang,
  onReady,
  onLinkPress,
  pictureLabel,
  onPicturePress,
}: HtmlViewProps) {
  const [height, setHeight] = useHeight(onReady);
  const isCovered = useIsCovered();

  const hear = ({ nativeEvent }: WebViewMessageEvent) => {
    const [what, value] = nativeEvent.data.split(" ");
    if (what === "height") setHeight(Number(value) || 0);
    if (what === "picture") onPicturePress?.(value);
  };

  return (
    <WebView
      source={{ html: pageOf(html, css, lang) }}
      style={{ height, backgroundColor: "transparent" }}
      containerStyle={{ flex: 0, height, pointerEvents: isCovered ? "none" : "auto" }}
      injectedJavaScript={`${report}${pictureLabel ? namePictures(pictureLabel) : ""}true;`}
      onMessage={hear}
      // Every address passes the check below; what isn't listed here would open by itself.
      originWhitelist={["*"]}
      onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
        // Android asks for the page alone, and doesn't say so.
        if (url === "about:blank" || isTopFrame === false) return true;
        followLink(url, onLinkPress);
        return false;
      }}
      textZoom={100}
      scrollEnabled={false}
      bounces={false}
      overScrollMode="never"
      setSupportMultipleWindows={false}
      domStorageEnabled={false}
      allowFileAccess={false}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
    />
  );
}
