import { useEffect, useRef } from "react"
import type { FlashListProps, ViewToken } from "@shopify/flash-list"
import { useEvent } from "@/utils/useEvent"
import { getListKey, type ListEntry } from "./getListKey"

type Props<Item> = Pick<FlashListProps<Item>, "keyExtractor" | "onViewableItemsChanged" | "viewabilityConfig">

const GLANCE = 250

/**
 * Tells which items come into view and leave it. The recycling list tells it of places: other items at the same places,
 * as after a refresh, would pass unseen.
 */
export const useRowsInView = <Item extends ListEntry>(
  items: readonly Item[],
  { keyExtractor = getListKey, onViewableItemsChanged, viewabilityConfig }: Props<Item>,
) => {
  const inView = useRef<ViewToken<Item>[]>([])

  const report = useEvent((viewableItems: ViewToken<Item>[]) => {
    const isIn = (tokens: ViewToken<Item>[], item: Item) => tokens.some((token) => token.item === item)
    const before = inView.current
    inView.current = viewableItems
    const changed = [
      ...viewableItems.filter(({ item }) => !isIn(before, item)),
      ...before
        .filter(({ item }) => !isIn(viewableItems, item))
        .map((token) => ({ ...token, isViewable: false })),
    ]
    if (changed.length > 0) onViewableItemsChanged?.({ viewableItems, changed })
  })

  const getKey = useEvent(keyExtractor)
  const isWatched = onViewableItemsChanged !== undefined
  const delay = viewabilityConfig?.minimumViewTime ?? GLANCE
  useEffect(() => {
    if (!isWatched) return
    const timer = setTimeout(() => {
      report(
        inView.current.flatMap((token) => {
          const index = token.index ?? -1
          const item = items[index]
          return item === undefined ? [] : [{ ...token, item, key: getKey(item, index) }]
        }),
      )
    }, delay)
    return () => clearTimeout(timer)
  }, [items, isWatched, delay, getKey, report])

  const handler: typeof onViewableItemsChanged = ({ viewableItems }) =>
    // The list may tell of rows that have just gone.
    report(viewableItems.filter(({ item }) => item !== undefined))
  return isWatched ? handler : undefined
}
