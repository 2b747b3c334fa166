import { usePreventRemove } from "@react-navigation/native";
import { Platform } from "react-native";
import { navigationRef } from "@/kit/navigation";
import { useIsInFront } from "@/kit/useIsInFront";
import { useBackHandler } from "./useBackHandler";

/**
 * While something lies over its page, going back calls `onBack` and leaves the page open. An iPhone
 * has no button for going back: there it is a swipe from the edge.
 */
export function useBackOverPage(isOpen: boolean, onBack?: () => void) {
  // This listens from when the page comes to the front, not from when something opens over it. Of
  // all listeners the newest is asked first, and an advertisement may open below a guide: Back then
  // has to reach the guide.
  useBackHandler(() => {
    if (isOpen) onBack?.();
    return isOpen;
  });
  const holdsSwipe = useIsInFront() && isOpen && Platform.OS === "ios";
  usePreventRemove(holdsSwipe, ({ data: { action } }) => {
    if (action.type === "POP") onBack?.();
    // It is no swipe: the app itself leaves the page.
    else navigationRef.dispatch(action);
  });
}
