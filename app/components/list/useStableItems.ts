import { useState } from "react"
import type { OperationStatus } from "@/models/helpers/status"

/**
 * A copy of the items that stays the same for as long as they do. The recycling list looks at the array alone,
 * and a store changes its arrays in place.
 *
 * For each array, that list tells once that its end is near. Given the status of what loads the items, each load ends
 * with another copy: it may have brought nothing new, or have kept the next page from loading.
 */
export const useStableItems = <Item>(items: readonly Item[], status?: OperationStatus): readonly Item[] => {
  const [held, setHeld] = useState(() => ({ copy: items.slice(), status }))
  const isSame = held.copy.length === items.length && held.copy.every((item, index) => item === items[index])
  if (isSame && held.status === status) return held.copy

  const hasLoaded = held.status === "pending" && status === "done"
  const copy = isSame && !hasLoaded ? held.copy : items.slice()
  setHeld({ copy, status })
  return copy
}
