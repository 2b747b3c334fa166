import type { Network } from "./types";

declare global {
  interface Navigator {
    /** Only some browsers tell what kind of connection they use. */
    connection?: { type?: string };
  }
}

export const currentNetwork = async (): Promise<Network> => ({
  isConnected: navigator.onLine,
  isReachable: navigator.onLine,
  kind: kindOfConnection(),
});

function kindOfConnection(): Network["kind"] {
  if (!navigator.onLine) return "none";
  const type = navigator.connection?.type;
  return type === "wifi" || type === "cellular" ? type : "other";
}
