import { NavigationContext } from "@react-navigation/native";
import { use, useCallback, useSyncExternalStore } from "react";

/** Whether the page at hand is in front. What belongs to no page always is. */
export function useIsInFront(): boolean {
  const page = use(NavigationContext);
  const subscribe = useCallback(
    (look: () => void) => {
      const ends = [page?.addListener("focus", look), page?.addListener("blur", look)];
      return () => ends.forEach((end) => end?.());
    },
    [page],
  );
  return useSyncExternalStore(subscribe, () => page?.isFocused() ?? true);
}
