/*
 * Derives the animated styles of the job header from two shared values. The bar slides with the
 * sheet's position and fades in with the scrolling, while the title fades in over a scroll range
 * of its own.
 */
import { type SharedValue, useAnimatedStyle } from "react-native-reanimated"
import { interpolateClamped } from "../../map-sheet/interpolateClamped"
import { panAnimationInterpolationInput } from "../../map-sheet/mapSheetLayout"
import {
  HEADER_TEXT_INTERPOLATION_INPUT,
  MODAL_HEADER_INTERPOLATION_INPUT,
  PEEK_Y_TRANSLATION,
} from "../map/jobMapLayout"

export const useHeaderStyles = (panProgress: SharedValue<number>, scrollProgress: SharedValue<number>) => {
  const bar = useAnimatedStyle(() => {
    // Pairs with the pan input: shifted by `PEEK_Y_TRANSLATION` at its first value, in place at
    // its last.
    const output = [PEEK_Y_TRANSLATION, 0]
    return {
      opacity: interpolateClamped(scrollProgress.value, MODAL_HEADER_INTERPOLATION_INPUT, [0, 1]),
      transform: [
        { translateY: interpolateClamped(panProgress.value, panAnimationInterpolationInput, output) },
      ],
    }
  })
  const title = useAnimatedStyle(() => ({
    opacity: interpolateClamped(scrollProgress.value, HEADER_TEXT_INTERPOLATION_INPUT, [0, 1]),
  }))
  return { bar, title }
}
