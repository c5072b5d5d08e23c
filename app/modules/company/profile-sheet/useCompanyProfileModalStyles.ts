/*
 * Derives the styles of the cover, its shadow and the scrolling content from the sheet's two
 * progress values. Pan shifts cover and content together as the sheet opens, while scroll moves,
 * scales and darkens the cover alone.
 */
import { StyleSheet } from "react-native"
import { type SharedValue, useAnimatedStyle } from "react-native-reanimated"
import { COVER_IMG_HEIGHT as C, HANDLE_INDICATOR_SPACE } from "@/theme/ThemeIndex"
import { interpolateClamped } from "../../map-sheet/interpolateClamped"
import { panAnimationInterpolationInput } from "../../map-sheet/mapSheetLayout"
import { PEEK_Y_TRANSLATION } from "../map/companyMapLayout"

export const styles = StyleSheet.create({
  contentContainer: { marginTop: C, paddingBottom: C },
})

/**
 * From the low sheet to the open one, where the cover has no shift left.
 */
const COVER_PAN_OUTPUT = [-C / 4 - HANDLE_INDICATOR_SPACE, 0]

/** The cover moves more slowly than the content, and darkens beneath it. */
export const useCompanyProfileModalStyles = (
  headerProgress: SharedValue<number>,
  scrollProgress: SharedValue<number>,
) => {
  // The scale stands before the translation, so it enlarges the shift as well. At scroll C / 2 the
  // scale is 1.1 and the shift -C / 6, which moves the cover by about 0.18 C while the content
  // moves by 0.5 C.
  const headerImage = useAnimatedStyle(() => {
    const onScroll = interpolateClamped(scrollProgress.value, [0, C], [0, -C / 3])
    const onPan = interpolateClamped(headerProgress.value, panAnimationInterpolationInput, COVER_PAN_OUTPUT)
    return {
      transform: [
        { scale: interpolateClamped(scrollProgress.value, [-C, 0, C], [2, 1.2, 1]) },
        { translateY: onScroll + onPan },
      ],
    }
  })
  const shadowOverlay = useAnimatedStyle(() => ({
    opacity: interpolateClamped(scrollProgress.value, [0, C], [0, 1]),
  }))
  const scrollView = useAnimatedStyle(() => {
    const output = [PEEK_Y_TRANSLATION, 0]
    return {
      transform: [
        { translateY: interpolateClamped(headerProgress.value, panAnimationInterpolationInput, output) },
      ],
    }
  })
  return { headerImage, shadowOverlay, scrollView }
}
