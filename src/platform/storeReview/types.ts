export type StoreReview = {
  /** Whether apps come from a store here at all. */
  hasStore: boolean;
  /** Whether learners can rate the app without leaving it. */
  isAvailable: () => Promise<boolean>;
  request: () => Promise<void>;
};
