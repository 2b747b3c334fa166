const rest = 1000;
let last = { url: "", time: -rest };

/**
 * Whether this address was opened just now. The other program takes a moment to show itself, and an
 * impatient finger presses again.
 */
export function isRepeated(url: string): boolean {
  const time = performance.now();
  if (url === last.url && time - last.time < rest) return true;
  last = { url, time };
  return false;
}
