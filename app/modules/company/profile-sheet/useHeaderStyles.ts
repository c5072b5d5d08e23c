/*
 * Computes how the logo, the bar behind the title and the title itself react to the sheet. Scroll
 * and pan each give a translation and a scale for the logo; the translations add up and the scales
 * multiply, so either can change without the other. Bar and title depend on scroll alone.
 */
import { type SharedValue, useAnimatedStyle } from "react-native-reanimated"
import { SCROLL_ANIMATION_LIMIT } from "@/theme/ThemeIndex"
import { interpolateClamped } from "../../map-sheet/interpolateClamped"
import { panAnimationInterpolationInput } from "../../map-sheet/mapSheetLayout"
import {
  COVER_THRESHOLD,
  HEADER_PIC_MAX_SIZE,
  HEADER_PIC_MIN_SIZE,
  HEADER_PIC_PAN_SCALE,
  HEADER_PIC_SCROLL_SCALE,
  HEADER_PIC_SIZE_DIFF,
  HEADER_PIC_X_TRANSLATION_ON_PAN,
  HEADER_TEXT_INTERPOLATION_INPUT,
  MODAL_HEADER_INTERPOLATION_INPUT,
  PEEK_Y_TRANSLATION,
} from "../map/companyMapLayout"

// The logo's way from the cover's edge to behind the title bar.
const UNDER_BAR = 2 * HEADER_PIC_MIN_SIZE
/**
 * In the test this is 102 - C: from a top of C - 54 it leads to 48, and the 27 lost above a circle
 * shrunk from 104 to 50 puts the visible edge at 75.
 */
const LOGO_AT_BAR = -COVER_THRESHOLD - HEADER_PIC_SIZE_DIFF
/**
 * Must rise throughout and pair up with the output below. Pulled down, or past the threshold, the
 * logo moves point for point with the content, until the clamp stops it at either end.
 */
const LOGO_SCROLL_INPUT = [-SCROLL_ANIMATION_LIMIT, 0, COVER_THRESHOLD, COVER_THRESHOLD + UNDER_BAR]
const LOGO_SCROLL_OUTPUT = [SCROLL_ANIMATION_LIMIT, 0, LOGO_AT_BAR, LOGO_AT_BAR - UNDER_BAR]

export const useHeaderStyles = (panProgress: SharedValue<number>, scrollProgress: SharedValue<number>) => {
  const logo = useAnimatedStyle(() => {
    const scroll = scrollProgress.value
    // 0 for the low sheet and 1 for the open one. Halfway, the logo has half of its peek shift and
    // a size midway between 83 and 104 in the test's figures.
    const pan = interpolateClamped(panProgress.value, panAnimationInterpolationInput, [0, 1])
    const scrollScale = interpolateClamped(scroll, [0, COVER_THRESHOLD], [1, HEADER_PIC_SCROLL_SCALE])
    return {
      borderRadius: HEADER_PIC_MAX_SIZE / 2,
      transform: [
        {
          translateY:
            interpolateClamped(scroll, LOGO_SCROLL_INPUT, LOGO_SCROLL_OUTPUT) +
            (1 - pan) * PEEK_Y_TRANSLATION,
        },
        { translateX: (1 - pan) * HEADER_PIC_X_TRANSLATION_ON_PAN },
        { scale: scrollScale * (HEADER_PIC_PAN_SCALE + pan * (1 - HEADER_PIC_PAN_SCALE)) },
      ],
    }
  })
  const backdrop = useAnimatedStyle(() => ({
    opacity: interpolateClamped(scrollProgress.value, MODAL_HEADER_INTERPOLATION_INPUT, [0, 1]),
  }))
  const text = useAnimatedStyle(() => ({
    opacity: interpolateClamped(scrollProgress.value, HEADER_TEXT_INTERPOLATION_INPUT, [0, 1]),
  }))
  return { logo, backdrop, text }
}
