import { useState } from "react"
import { useAnimatedReaction, useSharedValue } from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"
import { usePagerContext } from "./PagerContext"

/** Turns the pages, and completes the pager on the last one. */
export const useNextPage = () => {
  const { pageCount, pagerRef, currentPosition, onComplete } = usePagerContext()
  const lastIndex = pageCount - 1
  const [firstPosition] = useState(() => currentPosition.value)
  const [isEndReached, setIsEndReached] = useState(firstPosition === lastIndex)
  /** The page on its way, 0 for none: the button must not change with each page that goes by. */
  const nextIndex = useSharedValue(firstPosition)

  useAnimatedReaction(
    () => ({ position: currentPosition.value, next: nextIndex.value }),
    ({ position, next }) => {
      if (!next) scheduleOnRN(setIsEndReached, position === lastIndex)
      else if (position === lastIndex) nextIndex.value = 0
    },
    [lastIndex],
  )

  const goOn = () => {
    if (isEndReached) return onComplete?.()
    if (!pagerRef.current || currentPosition.value >= lastIndex) return
    const next = currentPosition.value + 1
    nextIndex.set(next)
    pagerRef.current.setPage(next)
    setIsEndReached(next === lastIndex)
  }

  return { isEndReached, goOn }
}
