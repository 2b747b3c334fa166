import { WebView } from "react-native-webview";
import { openAddress } from "../addresses";
import type { PlayerFrameProps } from "./types";

/** A player of a video site. It knows nothing of the app, and links in it open outside. */
export const PlayerFrame = ({ address, style }: PlayerFrameProps) => (
  <WebView
    source={{ uri: address }}
    style={style}
    containerStyle={{ flex: 0 }}
    scrollEnabled={false}
    allowsFullscreenVideo
    allowsInlineMediaPlayback
    setSupportMultipleWindows={false}
    allowFileAccess={false}
    originWhitelist={["https://*"]}
    onShouldStartLoadWithRequest={({ url, isTopFrame }) => {
      if (url === address || !isTopFrame) return true;
      void openAddress(url);
      return false;
    }}
  />
);
