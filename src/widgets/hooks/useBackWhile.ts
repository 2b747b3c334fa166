import { useEffect, useEffectEvent } from "react";
import { useIsInFront } from "@/kit/useIsInFront";
import { onBackPress } from "@/platform/backButton";

/**
 * While something lies over its page, going back calls `onBack` and leaves the page open. While
 * another page is in front, Back is that page's business.
 */
export function useBackWhile(isOpen: boolean, onBack?: () => void) {
  const isAsked = useIsInFront() && isOpen;
  const answer = useEffectEvent(() => {
    onBack?.();
    return true;
  });

  useEffect(() => (isAsked ? onBackPress(() => answer()) : undefined), [isAsked]);
}
