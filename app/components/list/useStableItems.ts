import { useState } from "react"

/**
 * A copy of the items that stays the same for as long as they do. The recycling list looks at the array alone,
 * and a store changes its arrays in place.
 */
export const useStableItems = <Item>(items: readonly Item[]): readonly Item[] => {
  const [held, setHeld] = useState(() => items.slice())
  const isSame = held.length === items.length && held.every((item, index) => item === items[index])
  if (isSame) return held

  const next = items.slice()
  setHeld(next)
  return next
}
