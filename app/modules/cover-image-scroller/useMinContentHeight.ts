/*
 * Computes the least height of a list's content from the list's own height and the offset at which
 * the header is done. The offset starts in a shared value and is copied to state, because a style
 * computed in render needs a new render to change.
 */
import { useState } from "react"
import type { LayoutChangeEvent } from "react-native"
import { useAnimatedReaction, useSharedValue } from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"

/** However short the content, it can be scrolled until the header shows its title. */
export const useMinContentHeight = () => {
  const [listHeight, setListHeight] = useState<number>()
  const [finalOffset, setFinalOffset] = useState(0)
  const finalThreshold = useSharedValue(0)

  useAnimatedReaction(
    () => finalThreshold.value,
    (threshold) => scheduleOnRN(setFinalOffset, threshold),
  )

  return {
    finalThreshold,
    // With a list 600 high and a final offset of 140 the content is at least 740, which leaves
    // exactly 140 to scroll. Until the first layout there is no minimum.
    measureList: ({ nativeEvent }: LayoutChangeEvent) => setListHeight(nativeEvent.layout.height),
    minContentHeight: listHeight === undefined ? undefined : listHeight + finalOffset,
  }
}
