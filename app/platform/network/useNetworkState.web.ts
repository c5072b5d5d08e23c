import type { NetworkState } from "./NetworkState"
import { useInternetReachable } from "./useInternetReachable.web"

/** Browsers tell no more than whether there is a connection. */
export const useNetworkState = (): NetworkState => {
  const isReachable = useInternetReachable()
  return { type: "unknown", isConnected: isReachable, isInternetReachable: isReachable, details: null }
}
