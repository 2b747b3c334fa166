export type QueuedTrack = {
  id: string;
  /** The path of its file. */
  path: string;
  /** The lock screen shows these three. */
  title: string;
  artist?: string;
  /** The address of a picture. */
  artwork?: string;
};

/** What follows at the end of a track: the next one, itself, or after the last one the first. */
export type Repeat = "none" | "track" | "all";

export type QueueReport =
  /** Another track is the active one, or the first of a new queue. */
  | { kind: "track"; index: number }
  /** The last track has ended and nothing repeats. */
  | { kind: "ended" }
  /** Playing has stopped by itself: nothing of what repeats can be played, or a call is on. */
  | { kind: "stopped" }
  /** A button of the lock screen or of a headset. */
  | { kind: "remote"; button: RemoteButton }
  /** Time passes in a track. Comes in the background too, where timers stand still. */
  | { kind: "moved" };

export type RemoteButton = "play" | "pause" | "next" | "previous";

/** Plays files one after the other, also while the screen is off. There is one for the app. */
export type TrackQueue = {
  /** Takes the place of the queue before. Its first track waits for `play`. */
  load: (tracks: readonly QueuedTrack[]) => void;
  /** Falls silent and forgets its tracks. */
  clear: () => void;
  /** After the end the last track starts again. */
  play: () => void;
  pause: () => void;
  /** That track starts from its beginning. It plays on if one played. */
  skipTo: (index: number) => void;
  /** In seconds. */
  seek: (position: number) => void;
  setRate: (rate: number) => void;
  setRepeat: (repeat: Repeat) => void;
  isPlaying: () => boolean;
  /** In seconds, 0 until they are known. */
  place: () => { position: number; duration: number };
  /** Returns the function that ends the listening. */
  listen: (listener: (report: QueueReport) => void) => () => void;
};
