/** What isn't known counts as offline. */
export type Network = {
  isConnected: boolean;
  isReachable: boolean;
  kind: "wifi" | "cellular" | "none" | "other";
};
