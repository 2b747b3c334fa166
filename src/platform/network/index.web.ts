import type { Network } from "./types";

declare global {
  interface Navigator {
    /** Only some browsers tell what kind of connection they use. */
    connection?: { type?: string };
  }
}

export const currentNetwork = async (): Promise<Network> => ({
  isReachable: navigator.onLine,
  kind: kindOfConnection(),
});

/** Calls the listener each time the internet can be reached again. */
export function onNetworkBack(listener: () => void): () => void {
  window.addEventListener("online", listener);
  return () => window.removeEventListener("online", listener);
}

function kindOfConnection(): Network["kind"] {
  if (!navigator.onLine) return "none";
  const type = navigator.connection?.type;
  return type === "wifi" || type === "cellular" ? type : "other";
}
