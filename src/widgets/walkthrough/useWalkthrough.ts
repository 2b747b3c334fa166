import { useIsFocused } from "@react-navigation/native";
import { createContext, useContext, useEffect } from "react";
import { readValue, writeValue } from "@/platform/keyValue";
import { log } from "@/platform/log";
import { guides } from "./guides";
import type { GuidePage, WalkthroughName } from "./guides";

export type Guide = { pages: GuidePage[]; onLastPagePress: () => void };

export const WalkthroughContext = createContext<(guide: Guide) => void>(() => {});

/**
 * Lays a screen's guide over the app until the learner has once tapped through it. A screen that
 * was opened beneath another waits until it is in front.
 */
export function useWalkthrough(name: WalkthroughName) {
  const showGuide = useContext(WalkthroughContext);
  const isFocused = useIsFocused();

  useEffect(() => {
    const pages = guides[name];
    if (!isFocused) return;
    let isLeft = false;
    const fail = (error: unknown) => log.warn(name, error);
    const onLastPagePress = () => void writeValue(name, "played").catch(fail);
    readValue(name).then((value) => {
      if (value === "played" || isLeft) return;
      showGuide({ pages, onLastPagePress });
    }, fail);
    return () => {
      isLeft = true;
    };
  }, [name, showGuide, isFocused]);
}
