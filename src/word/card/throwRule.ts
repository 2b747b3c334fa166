import type { Side } from "./judge";

/** Where a card goes when the finger lets go: away to a side, or null, back to its place. */
export function thrownTo(travel: number, speed: number, width: number): Side | null {
  "worklet";
  const side = travel > 0 ? "right" : "left";
  const isFlick = Math.abs(speed) > 500 && speed > 0 === travel > 0;
  return Math.abs(travel) > width * (isFlick ? 0.08 : 0.3) ? side : null;
}
