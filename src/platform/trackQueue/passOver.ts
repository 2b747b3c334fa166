import type { Repeat } from "./types";

type Queue = {
  active: number;
  length: number;
  repeat: Repeat;
  /** Tracks in a row that could not be played, the active one included. */
  damaged: number;
};

/** Where a queue goes on from a track that can't be played; null where it has to stop. */
export function passOver({ active, length, repeat, damaged }: Queue): number | null {
  if (repeat === "track" || damaged >= length) return null;
  if (active + 1 < length) return active + 1;
  return repeat === "all" ? 0 : null;
}
