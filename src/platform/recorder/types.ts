export type TakeOptions = {
  /** Seconds after which the take ends by itself. */
  limit: number;
  /** The microphone listens: what is said from now on is in the take. */
  onStart: () => void;
};

/** Where a finished take lies until its owner moves or removes it. Null: nothing was recorded. */
export type TakeEnd = { file: string } | "refused" | null;

export type Take = {
  /** Harmless when repeated, before the start and after the end. */
  stop: () => void;
  /**
   * Always comes: after a stop, at the limit, when the app leaves the front and when the system
   * takes the microphone away. Rejects when the recorder fails.
   */
  ended: Promise<TakeEnd>;
};

/** Asks for the microphone where that is needed. A take waits for the end of the one before. */
export type RecordTake = (options: TakeOptions) => Take;
