import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { onBackPress } from "@/platform/backButton";

/**
 * While its screen is in front, going back first asks `handler`. When that answers true, the
 * handler has dealt with it, and the app stays on the screen.
 */
export function useBackHandler(handler: () => boolean) {
  const isFocused = useIsFocused();
  const answer = useEffectEvent(handler);

  useEffect(() => (isFocused ? onBackPress(() => answer()) : undefined), [isFocused]);
}
