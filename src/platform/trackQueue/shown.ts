import type { AudioPlaylistStatus } from "expo-audio";

/** What the lock screen was told of a playing track, and when. It counts on from there by itself. */
export type Shown = {
  /** In seconds. */
  position: number;
  duration: number;
  /** Seconds of sound in a second; 0 at rest. */
  speed: number;
  /** In milliseconds. */
  at: number;
};

type Status = Pick<
  AudioPlaylistStatus,
  "currentTime" | "duration" | "playing" | "playbackRate"
>;

export const shownAt = (at: number, status: Status): Shown => ({
  position: status.currentTime,
  duration: status.duration,
  speed: status.playing ? status.playbackRate : 0,
  at,
});

/** After a jump, another speed or a late duration the lock screen has to be told again. */
export function isStillRight(told: Shown, now: Shown): boolean {
  const counted = told.position + (told.speed * (now.at - told.at)) / 1000;
  return (
    told.speed === now.speed &&
    told.duration === now.duration &&
    Math.abs(counted - now.position) < 1
  );
}
