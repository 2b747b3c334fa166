export type ExtractOptions = {
  /** From 0 to 1. */
  onProgress?: (share: number) => void;
};
