/*
 * Hands on what NetInfo reports, narrowed to the NetworkState type.
 */
import { useNetInfo } from "@react-native-community/netinfo"

import type { NetworkState } from "./NetworkState"

export const useNetworkState = (): NetworkState => useNetInfo()
