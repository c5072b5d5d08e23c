import { useRef } from "react"
import type { LayoutChangeEvent } from "react-native"
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated"
import { easeOutCubic, timings } from "@/theme/ThemeIndex"
import { DETAIL_SECTION_TRANSITION_DURATION } from "./detailSectionTransition"

const timing = { duration: timings[DETAIL_SECTION_TRANSITION_DURATION], easing: easeOutCubic }

/** Lets a clipping box follow the height of what it holds. A layout transition would stretch texts in browsers. */
export const useHeightTransition = () => {
  const height = useSharedValue<number | undefined>(undefined)
  const isMeasured = useRef(false)

  const followHeight = ({ nativeEvent }: LayoutChangeEvent) => {
    const next = nativeEvent.layout.height
    height.set(isMeasured.current ? withTiming(next, timing) : next)
    isMeasured.current = true
  }
  const heightStyle = useAnimatedStyle(() => ({ height: height.value }))
  return { followHeight, heightStyle }
}
