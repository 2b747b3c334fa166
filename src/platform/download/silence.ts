import { isInFront } from "../appState";

/**
 * Calls `giveUp` when nothing has been heard for so many seconds. Those in the background don't count:
 * there it is the app that rests, and not the line.
 */
export function limitSilence(seconds: number, giveUp: () => void) {
  let passed = 0;
  const timer = setInterval(() => {
    if (isInFront()) passed += 1;
    if (passed < seconds) return;
    clearInterval(timer);
    giveUp();
  }, 1000);

  return {
    hear: () => {
      passed = 0;
    },
    end: () => clearInterval(timer),
  };
}
