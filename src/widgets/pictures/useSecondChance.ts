import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useEffectEvent } from "react";
import { onAnotherTry } from "@/kit/anotherTry";
import { onAppActive } from "@/platform/appState";
import { onNetworkBack } from "@/platform/network";

/**
 * For what has been given up: tries `again` when the page or the app comes to the front, when the
 * network returns, and when the learner asks for another try.
 */
export function useSecondChance(isGivenUp: boolean, again: () => void) {
  // Some pictures stand outside of any page.
  const navigation = useContext(NavigationContext);
  const retry = useEffectEvent(again);

  useEffect(() => {
    if (!isGivenUp) return;
    const listen = [
      onAppActive(() => retry()),
      onNetworkBack(() => retry()),
      onAnotherTry(() => retry()),
      navigation?.addListener("focus", () => retry()),
    ];
    return () => listen.forEach((stop) => stop?.());
  }, [isGivenUp, navigation]);
}
