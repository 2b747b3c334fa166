import { useEffect, useState } from "react";
import { useReducedMotion } from "react-native-reanimated";

/**
 * How many of a thread's parts are there by now. They come one after the other, which also spreads the
 * work of drawing them. A long thread doesn't keep its reader waiting: what follows the sixth comes fast.
 */
export function useArrivals(total: number): number {
  const isStill = useReducedMotion();
  const [arrived, setArrived] = useState(1);

  useEffect(() => {
    if (isStill || arrived >= total) return;
    const timer = setTimeout(() => setArrived(arrived + 1), arrived <= 6 ? 250 : 60);
    return () => clearTimeout(timer);
  }, [isStill, arrived, total]);

  return isStill ? total : arrived;
}
