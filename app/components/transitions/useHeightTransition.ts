import type { LayoutChangeEvent } from "react-native"
import { useAnimatedStyle, useSharedValue, withTiming } from "react-native-reanimated"
import { DEVICE_PLATFORM } from "@/platform/device/device"
import { easeOutCubic, timings } from "@/theme/ThemeIndex"
import { DETAIL_SECTION_TRANSITION_DURATION } from "./detailSectionTransition"

/** Phones keep what a clipped box holds as low as the box, which would never learn that it has grown. */
const clipped = { overflow: DEVICE_PLATFORM === "web" ? "hidden" : "scroll" } as const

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
  const measured = useAnimatedStyle(() => ({ height: height.value }))
  return { followHeight, clipStyle: [clipped, measured] }
}
