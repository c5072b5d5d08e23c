/*
 * Moves a list one item further at each tick of an interval and returns the ref and the two
 * handlers that the list must be given. A touch stops the interval, and so does losing focus. It
 * starts again when a scroll ends at offset 0 or the screen regains focus.
 */
import { useCallback, useRef } from "react"
import type { FlatList, GestureResponderEvent, NativeScrollEvent, NativeSyntheticEvent } from "react-native"
import { useFocusEffect } from "@react-navigation/native"
import { useReducedMotion } from "react-native-reanimated"
import { spacing } from "@/theme/ThemeIndex"
import { Time } from "@/utils/Time"
import { useInterval } from "@/utils/useInterval"

const INTERVAL = 7 * Time.SECOND

type ScrollHandler = (event: NativeSyntheticEvent<NativeScrollEvent>) => void

type RondellaOptions = {
  onTouchMove?: (event: GestureResponderEvent) => void
  onMomentumScrollEnd?: ScrollHandler
}

/** Lets a carousel go on to its next card by itself, until a finger moves it. */
export const useRondella = <Item>({ onTouchMove, onMomentumScrollEnd }: RondellaOptions = {}) => {
  const listRef = useRef<FlatList<Item>>(null)
  const index = useRef(0)
  const isFocused = useRef(true)
  const isMotionReduced = useReducedMotion()

  const { start, stop } = useInterval(INTERVAL, () => {
    // Read from the list at each tick, so items that arrive later are counted.
    const count = listRef.current?.props.data?.length ?? 0
    if (count === 0) return
    // Three items give 1, 2, 0. An index beyond a shortened list also goes back to 0.
    index.current = index.current >= count - 1 ? 0 : index.current + 1
    listRef.current?.scrollToIndex({
      index: index.current,
      viewOffset: index.current === 0 ? spacing.screenPadding : 0,
      animated: !isMotionReduced,
    })
  })

  useFocusEffect(
    useCallback(() => {
      // True on the first focus, so start is called here only on a return.
      if (!isFocused.current) start()
      isFocused.current = true
      return () => {
        isFocused.current = false
        stop()
      }
    }, [start, stop]),
  )

  return {
    listRef,
    onTouchMove: (event: GestureResponderEvent) => {
      onTouchMove?.(event)
      stop()
    },
    onMomentumScrollEnd: ((event) => {
      onMomentumScrollEnd?.(event)
      if (event.nativeEvent.contentOffset.x !== 0) return
      // The next tick then goes to item 1, wherever the touch interrupted the round.
      index.current = 0
      start()
    }) as ScrollHandler,
  }
}
