import type { ScaledSize } from "react-native"
import { limitHeight } from "@/components/image/limitHeight"
import { BODY_SM_FONT_SIZE, BODY_SM_LINE_HEIGHT, COVER_IMG_ASPECT_RATIO, spacing } from "@/theme/ThemeIndex"

const SPONSORED_HEIGHT = 29

/** Below the banner. */
export const TEXT_AREA_HEIGHT = 84

/** The sizes of an ad that takes a share of the window's width, or all of it. What lies on its banner shrinks with it. */
export const getCompanyAdCardDimensions = (window: ScaledSize, share?: number) => {
  const fullWidth = window.width - 2 * spacing.screenPadding
  const cardWidth = share ? share * window.width : fullWidth
  const scale = cardWidth / fullWidth
  const bannerHeight = limitHeight(COVER_IMG_ASPECT_RATIO * cardWidth, window)
  return {
    cardWidth,
    bannerHeight,
    cardHeight: bannerHeight + TEXT_AREA_HEIGHT,
    cardPadding: scale * spacing.containerPaddingMd,
    sponsored: {
      height: scale * SPONSORED_HEIGHT,
      paddingHorizontal: scale * spacing.containerPaddingSm,
      fontSize: scale * BODY_SM_FONT_SIZE,
      lineHeight: scale * BODY_SM_LINE_HEIGHT,
    },
  }
}
