import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";
import { onAppActive } from "@/platform/appState";
import { useAppSelector } from "./store";

/**
 * Loads what a page shows: once for each thing that it is opened with and, as long as that is
 * missing, again whenever the page or the app comes to the front.
 */
export function useLoadInFront(load: () => void, thing: string, isMissing: boolean) {
  const isFocused = useIsFocused();
  // The store starts anew with each learner.
  const wanted = `${useAppSelector((state) => state.user.userID)} ${thing}`;
  const loaded = useRef<string | null>(null);

  const come = useEffectEvent(() => {
    if (loaded.current === wanted && !isMissing) return;
    loaded.current = wanted;
    load();
  });

  useEffect(() => {
    if (!isFocused) return;
    come();
    return onAppActive(() => come());
  }, [isFocused, wanted]);
}
