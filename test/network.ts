import type { Network } from "@/platform/network/types";

/** Stands in for the phone's network. Unit tests are offline unless they say otherwise. */
export const currentNetwork = async (): Promise<Network> => ({
  isReachable: false,
  kind: "none",
});

export const onNetworkBack = () => () => {};
