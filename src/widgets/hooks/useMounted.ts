import { useEffect, useState } from "react";

/**
 * Turns true a while after the screen has appeared, or after a watched value has changed: heavy
 * drawing then waits until a transition is over.
 */
export function useMounted(delay = 0, watched: readonly unknown[] = []): boolean {
  const [isMounted, setIsMounted] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setIsMounted(true), delay);
    return () => {
      clearTimeout(timer);
      setIsMounted(false);
    };
    // eslint-disable-next-line react-hooks/exhaustive-deps
  }, [delay, ...watched]);

  return isMounted;
}
