import type { LayoutChangeEvent } from "react-native"
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated"
import { easeOutCubic, timings } from "@/theme/ThemeIndex"
import { DETAIL_SECTION_TRANSITION_DURATION } from "./detailSectionTransition"

const timing = { duration: timings[DETAIL_SECTION_TRANSITION_DURATION], easing: easeOutCubic }

/**
 * Lets a clipping box follow the height of what it holds, at once or smoothly. A layout transition would stretch texts
 * in browsers.
 */
export const useHeightTransition = (isSmooth: boolean) => {
  const height = useSharedValue<number | undefined>(undefined)

  const followHeight = ({ nativeEvent }: LayoutChangeEvent) => {
    const next = nativeEvent.layout.height
    height.set(isSmooth ? withTiming(next, timing) : next)
  }
  const heightStyle = useAnimatedStyle(() => ({ height: height.value }))
  return { followHeight, heightStyle }
}
