/*
 * Computes how the cover, its shadow and the content move as the sheet is dragged and its content
 * scrolled. Each style maps a shared value through a clamped range, so nothing moves on beyond the
 * ends.
 */
import { type SharedValue, useAnimatedStyle } from "react-native-reanimated"
import { COVER_IMG_HEIGHT_SM as C, HANDLE_INDICATOR_SPACE, HEADER_WITH_CHIN_HEIGHT } from "@/theme/ThemeIndex"
import { interpolateClamped } from "../../map-sheet/interpolateClamped"
import { panAnimationInterpolationInput, SHEET_SHADOW_RADIUS } from "../../map-sheet/mapSheetLayout"
import { PEEK_Y_TRANSLATION } from "../map/jobMapLayout"

// On wide windows a lower cover would leave the content, which scrolls faster.
const LOWEST_COVER = Math.max(HEADER_WITH_CHIN_HEIGHT, C / 3)
/**
 * The outputs for the low and the fully open sheet, in the order of
 * `panAnimationInterpolationInput`.
 */
const COVER_PAN_OUTPUT = [-C / 6 - HANDLE_INDICATOR_SPACE, 0]
const CONTENT_PAN_OUTPUT = [PEEK_Y_TRANSLATION, -SHEET_SHADOW_RADIUS]

/** The cover shrinks and darkens beneath the content. */
export const useJobModalStyles = (panProgress: SharedValue<number>, scrollProgress: SharedValue<number>) => {
  const cover = useAnimatedStyle(() => {
    // The cover moves up at a third of the scrolling speed: after a scroll of `C / 2` it has moved
    // by `C / 6`.
    const onScroll = interpolateClamped(scrollProgress.value, [0, C], [0, -C / 3])
    const onPan = interpolateClamped(panProgress.value, panAnimationInterpolationInput, COVER_PAN_OUTPUT)
    // Pulled down by `C / 2`, the cover is `1.5 * C` tall, so its lower edge keeps up with the
    // content. Scrolled up by `C`, it is down to `LOWEST_COVER`.
    return {
      height: interpolateClamped(scrollProgress.value, [-C, 0, C], [2 * C, C, LOWEST_COVER]),
      transform: [{ translateY: onScroll + onPan }],
    }
  })
  const shadow = useAnimatedStyle(() => ({
    opacity: interpolateClamped(scrollProgress.value, [0, C], [0, 1]),
  }))
  const content = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: interpolateClamped(panProgress.value, panAnimationInterpolationInput, CONTENT_PAN_OUTPUT),
      },
    ],
  }))
  return { cover, shadow, content }
}
