import { useEffect, useEffectEvent } from "react";
import type { Loaded } from "./loaded";

type Part = { source: unknown; ask: () => void };

/** The parts of open pages that could not be loaded. */
const failed = new Set<Part>();

/** Asks once for each source, even when several parts show it. */
const askForAllFailed = () =>
  new Map([...failed].map(({ source, ask }) => [source, ask])).forEach((ask) => ask());

/** Calls `ask` when the learner asks for another try. Returns the function that ends it. */
export function onAnotherTry(ask: () => void, source: unknown = ask): () => void {
  const part = { source, ask };
  failed.add(part);
  return () => {
    failed.delete(part);
  };
}

/** Gives a function that loads the part once more and, if it had failed, all else that failed. */
export function useAnotherTry(
  status: Loaded<unknown>["status"],
  ask: () => void,
  source?: unknown,
): () => void {
  const askAgain = useEffectEvent(ask);
  useEffect(() => {
    if (status === "failed") return onAnotherTry(() => askAgain(), source);
  }, [source, status]);

  return status === "failed" ? askForAllFailed : ask;
}
