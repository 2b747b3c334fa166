import { useEffect, useEffectEvent } from "react";
import { onBackPress } from "@/platform/backButton";

/** While something lies over the screen, going back concerns it and not the screen. */
export function useBackWhile(isOpen: boolean, onBack?: () => void) {
  const answer = useEffectEvent(() => {
    onBack?.();
    return true;
  });

  useEffect(() => (isOpen ? onBackPress(() => answer()) : undefined), [isOpen]);
}
