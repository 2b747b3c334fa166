export type AppUpdate =
  | { kind: "none" }
  /** `start` opens the system's own update screen over the app. */
  | { kind: "immediate"; start: () => void }
  /** The learner updates in the store. */
  | { kind: "store" };
