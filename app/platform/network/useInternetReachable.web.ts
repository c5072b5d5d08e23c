/*
 * Renders a component anew when the reachability that it reads has changed.
 */
import { useSyncExternalStore } from "react"

import { readReachability, subscribeToReachability } from "./reachability"

export const useInternetReachable = (): boolean | null =>
  useSyncExternalStore(subscribeToReachability, readReachability)
