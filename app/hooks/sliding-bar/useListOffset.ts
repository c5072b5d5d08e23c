import { useCallback, useRef } from "react"
import type { ScrollView } from "react-native"
import { type SharedValue, useAnimatedRef, useScrollOffset } from "react-native-reanimated"
import type { FlashListRef } from "@shopify/flash-list"

/** Keeps `y` at how far the list has been scrolled. The recycling list itself takes no animated handlers. */
export const useListOffset = <Item>(y: SharedValue<number>) => {
  const listRef = useRef<FlashListRef<Item>>(null)
  const scrollView = useAnimatedRef<ScrollView>()
  useScrollOffset(scrollView, y)

  const ref = useCallback(
    (list: FlashListRef<Item> | null) => {
      listRef.current = list
      scrollView((list?.getNativeScrollRef() ?? null) as ScrollView | null)
    },
    [scrollView],
  )
  return { listRef, ref }
}
