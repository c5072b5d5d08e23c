import { useNetInfo } from "@react-native-community/netinfo"

/** Whether the internet can be reached; null while that isn't known yet. */
export const useInternetReachable = (): boolean | null => useNetInfo().isInternetReachable
