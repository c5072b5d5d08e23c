/*
 * Holds the measures of the feed's offer carousel. The card's size comes first, and the image
 * height and the module's height follow from it, so a change to the card carries over to both.
 */
import { StyleSheet } from "react-native"
import { fitToViewportWidth } from "@/components/carousel/fitToViewportWidth"
import { getFeedModuleHeight } from "@/modules/feed-module/feedModuleLayout"
import { COVER_IMG_ASPECT_RATIO, spacing } from "@/theme/ThemeIndex"

export const { width: CAROUSEL_CARD_WIDTH, height: CAROUSEL_CARD_HEIGHT } = fitToViewportWidth(206, 253)
/**
 * The ratio is height over width here: at 0.5, a card 200 wide would get an image 100 high.
 */
export const CAROUSEL_CARD_IMAGE_HEIGHT = COVER_IMG_ASPECT_RATIO * CAROUSEL_CARD_WIDTH

export const OFFR_CRSL_CRD_AVATAR_SIZE = 56
export const OFFR_CRSL_CRD_AVATAR_RADIUS = OFFR_CRSL_CRD_AVATAR_SIZE / 2

export const OFFER_FEED_MODULE_PADDING_VERTICAL = "containerPaddingMd"
export const OFFER_FEED_MODULE_HEIGHT = getFeedModuleHeight(
  OFFER_FEED_MODULE_PADDING_VERTICAL,
  CAROUSEL_CARD_HEIGHT,
)

export const styles = StyleSheet.create({
  carouselContent: { paddingHorizontal: spacing.screenPadding, gap: spacing.contentMarginSm },
})
