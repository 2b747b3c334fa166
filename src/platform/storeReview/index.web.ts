import type { StoreReview } from "./types";

export const storeReview: StoreReview = {
  hasStore: false,
  isAvailable: async () => false,
  request: async () => {},
};
