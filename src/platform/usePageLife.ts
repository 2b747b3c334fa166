import { useEffect, useReducer, useRef } from "react";
import type { WebView } from "react-native-webview";
import { useIsBehind } from "./cover";

/** A page that itself makes its process end isn't tried for ever. */
const lives = 10;

const fallSilent = `
for (const media of document.querySelectorAll("video, audio")) media.pause();
true;`;

/**
 * A phone that is short of memory ends the process behind its web pages, and their views stay blank.
 * With `life` as its key and these `props`, a view begins anew. Below another page it falls silent.
 * Only phone sides import this.
 */
export function usePageLife() {
  const [life, beginAnew] = useReducer(
    (before: number) => Math.min(before + 1, lives),
    1,
  );
  const ref = useRef<WebView>(null);
  const isBehind = useIsBehind();

  useEffect(() => {
    if (isBehind) ref.current?.injectJavaScript(fallSilent);
  }, [isBehind]);

  const props = {
    ref,
    onRenderProcessGone: beginAnew,
    onContentProcessDidTerminate: beginAnew,
    // On iPhones, each web view would set the status bar back whenever a keyboard or an alert comes
    // or goes.
    autoManageStatusBarEnabled: false,
  };
  return { life, props };
}
