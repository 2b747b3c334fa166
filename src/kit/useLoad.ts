import { useEffect, useEffectEvent } from "react";
import { useAppSelector } from "./store";

/**
 * Asks for what a screen shows: when it opens, and again when another learner is there, since the
 * store then starts anew. `load` may answer what is to be done when the screen closes.
 */
export function useLoad(load: () => void | (() => void)) {
  const learner = useAppSelector((state) => state.user.userID);
  const latest = useEffectEvent(load);

  useEffect(() => latest(), [learner]);
}
