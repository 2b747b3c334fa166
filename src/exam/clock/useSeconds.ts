import { useEffect, useRef, useState } from "react";

/** Whole seconds in which it ran. It goes by the time, also where the phone was too busy to count. */
export function useSeconds(isRunning: boolean): number {
  const [seconds, setSeconds] = useState(0);
  const passed = useRef(0);

  useEffect(() => {
    if (!isRunning) return;
    const start = Date.now() - passed.current;
    let timer: ReturnType<typeof setTimeout>;
    const tick = () => {
      passed.current = Date.now() - start;
      setSeconds(Math.floor(passed.current / 1000));
      timer = setTimeout(tick, 1000 - (passed.current % 1000));
    };
    tick();
    return () => {
      clearTimeout(timer);
      passed.current = Date.now() - start;
    };
  }, [isRunning]);

  return seconds;
}
