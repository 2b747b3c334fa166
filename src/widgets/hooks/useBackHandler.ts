import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { onBackPress } from "@/platform/backButton";

/**
 * Asks the screen first when the learner goes back, for as long as it is in front. It answers true
 * when it has dealt with that; the app then stays where it is.
 */
export function useBackHandler(handler: () => boolean) {
  const isFocused = useIsFocused();
  const answer = useEffectEvent(handler);

  useEffect(() => (isFocused ? onBackPress(() => answer()) : undefined), [isFocused]);
}
