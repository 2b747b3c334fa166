import {
  addNetworkStateListener,
  getNetworkStateAsync,
  NetworkStateType,
  type NetworkState,
} from "expo-network";
import type { Network } from "./types";

export const currentNetwork = async (): Promise<Network> =>
  fromState(await getNetworkStateAsync());

/** Calls the listener each time the internet can be reached again. */
export function onNetworkBack(listener: () => void): () => void {
  let wasReachable = false;
  const subscription = addNetworkStateListener((state) => {
    const { isReachable } = fromState(state);
    if (isReachable && !wasReachable) listener();
    wasReachable = isReachable;
  });
  return () => subscription.remove();
}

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
