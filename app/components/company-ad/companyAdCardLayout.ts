import { ACTIVITY_FEED_CARD_HEIGHT } from "@/components/activity/activityCardLayout"
import {
  BODY_SM_FONT_SIZE,
  BODY_SM_LINE_HEIGHT,
  COVER_IMG_ASPECT_RATIO,
  spacing,
  WINDOW_WIDTH,
} from "@/theme/ThemeIndex"

const REFERENCE_WIDTH = WINDOW_WIDTH - 2 * spacing.screenPadding
const SPONSORED_HEIGHT = 29

/** Below the banner. */
export const TEXT_AREA_HEIGHT = 84
export const SNEAKY_BOOSTER_FEED_CARD_HEIGHT = ACTIVITY_FEED_CARD_HEIGHT - 8

/** The sizes of a card in a carousel of ads. What lies on its banner shrinks with it. */
export const getCompanyAdCardDimensions = (cardWidth = REFERENCE_WIDTH) => {
  const scale = cardWidth / REFERENCE_WIDTH
  const bannerHeight = COVER_IMG_ASPECT_RATIO * cardWidth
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
