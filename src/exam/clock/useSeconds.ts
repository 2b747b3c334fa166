import { useEffect, useRef, useState } from "react";
import { momentIn, timeUntil } from "@/data/clock";

/**
 * The whole seconds for which the clock ran. They are measured, not counted, so that none is lost
 * on a busy phone.
 */
export function useSeconds(isRunning: boolean): number {
  const [seconds, setSeconds] = useState(0);
  const passed = useRef(0);

  useEffect(() => {
    if (!isRunning) return;
    const start = momentIn(-passed.current);
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      passed.current = -timeUntil(start);
      setSeconds(Math.floor(passed.current / 1000));
      timer = setTimeout(tick, 1000 - (passed.current % 1000));
    };
    tick();
    return () => {
      clearTimeout(timer);
      passed.current = -timeUntil(start);
    };
  }, [isRunning]);

  return seconds;
}
