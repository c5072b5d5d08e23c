import { useCallback } from "react"

import { useSyncedRef } from "@/utils/useSyncedRef"

/** What lists tell when rows come into view or leave it. */
export type ViewabilityChange = {
  changed: readonly { item: unknown; isViewable: boolean }[]
  viewableItems: readonly { item: unknown }[]
}

/** A handler for a list. Lists take theirs once and for good: some break when they are given another. */
export const useViewabilityHandler = (handler: (change: ViewabilityChange) => void) => {
  const latest = useSyncedRef(handler)
  return useCallback((change: ViewabilityChange) => latest.current(change), [latest])
}
