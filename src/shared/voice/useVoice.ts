import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useRef } from "react";
import { say } from "./say";
import type { Speech } from "./types";

/**
 * A `say` for one component. Each call ends what the component said before, and all falls silent
 * when its screen is left.
 */
export function useVoice(): typeof say {
  const last = useRef<Speech>(null);

  useFocusEffect(useCallback(() => () => last.current?.end(), []));

  return useCallback((what, options) => {
    last.current?.end();
    last.current = say(what, options);
    return last.current;
  }, []);
}
