import { usePreventRemove } from "@react-navigation/native";
import { Platform } from "react-native";
import { navigationRef } from "@/kit/navigation";
import { useIsInFront } from "@/kit/useIsInFront";
import { useBackHandler } from "./useBackHandler";

/**
 * While something lies over the page at hand, going back concerns it and not the page. An iPhone has no
 * button for that: there it is a swipe from the edge.
 */
export function useBackOverPage(isOpen: boolean, onBack?: () => void) {
  // Not the one that opened last is asked first: an advertisement may come while a guide lies over it.
  useBackHandler(() => {
    if (isOpen) onBack?.();
    return isOpen;
  });
  const holdsSwipe = useIsInFront() && isOpen && Platform.OS === "ios";
  usePreventRemove(holdsSwipe, ({ data: { action } }) => {
    if (action.type === "POP") onBack?.();
    // The app itself leaves the page.
    else navigationRef.dispatch(action);
  });
}
