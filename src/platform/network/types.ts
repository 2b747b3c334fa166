/** What isn't known counts as offline. */
export type Network = {
  isReachable: boolean;
  kind: "wifi" | "cellular" | "none" | "other";
};
