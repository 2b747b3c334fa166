import { getNetworkStateAsync, NetworkStateType, type NetworkState } from "expo-network";
import type { Network } from "./types";

export const currentNetwork = async (): Promise<Network> =>
  fromState(await getNetworkStateAsync());

function fromState({ type, isConnected, isInternetReachable }: NetworkState): Network {
  return {
    isConnected: isConnected === true,
    isReachable: isInternetReachable === true,
    kind: kindOf(type),
  };
}

function kindOf(type: NetworkState["type"]): Network["kind"] {
  switch (type) {
    case NetworkStateType.WIFI:
      return "wifi";
    case NetworkStateType.CELLULAR:
      return "cellular";
    case NetworkStateType.NONE:
      return "none";
    default:
      return "other";
  }
}
