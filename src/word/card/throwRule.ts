import type { Side } from "./judge";

/**
 * Where a card goes when the finger lets go: away to a side, or null, back to its place. `travel`
 * and `duration` are those of the whole drag, in points and milliseconds.
 */
export function thrownTo(travel: number, duration: number, width: number): Side | null {
  "worklet";
  const distance = Math.abs(travel);
  const isFlick = distance > 20 && distance / duration > 0.25;
  if (!isFlick && distance < width / 4) return null;
  return travel > 0 ? "right" : "left";
}
