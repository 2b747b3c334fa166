import { useEffect, useEffectEvent } from "react";
import { useIsInFront } from "@/kit/useIsInFront";
import { onBackPress } from "@/platform/backButton";

/**
 * While something lies over its page, going back concerns it and not the page. Below another page it
 * isn't asked.
 */
export function useBackWhile(isOpen: boolean, onBack?: () => void) {
  const isAsked = useIsInFront() && isOpen;
  const answer = useEffectEvent(() => {
    onBack?.();
    return true;
  });

  useEffect(() => (isAsked ? onBackPress(() => answer()) : undefined), [isAsked]);
}
