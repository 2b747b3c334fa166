export type SoundEvents = {
  /**
   * Comes once for each play that isn't paused, stopped or released: true after the last
   * second, false when the sound can't be loaded or played or when its connection breaks. A sound
   * that can't be loaded says so at once, played or not.
   */
  onEnd: (finished: boolean) => void;
  /** The sound is loaded and knows its duration. */
  onReady?: () => void;
};

/** After its release a sound does nothing, and says nothing. */
export type Sound = {
  /** May come before the sound is loaded. After the end it starts from the beginning. */
  play: () => void;
  pause: () => void;
  /** Pauses and goes back to the beginning. */
  stop: () => void;
  /** Harmless when repeated. */
  release: () => void;
  setRate: (rate: number) => void;
  /** In seconds. */
  seek: (position: number) => void;
  position: () => number;
  /** 0 until it is known. */
  duration: () => number;
};
