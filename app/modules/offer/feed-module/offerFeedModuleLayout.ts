import { StyleSheet } from "react-native"
import { ACTION_BUTTON_DIAMETER } from "@/components/button/ActionButton"
import { fitToViewportWidth } from "@/components/carousel/fitToViewportWidth"
import { COVER_IMG_ASPECT_RATIO, spacing } from "@/theme/ThemeIndex"

export const { width: CAROUSEL_CARD_WIDTH, height: CAROUSEL_CARD_HEIGHT } = fitToViewportWidth(206, 253)
export const CAROUSEL_CARD_IMAGE_HEIGHT = COVER_IMG_ASPECT_RATIO * CAROUSEL_CARD_WIDTH

export const OFFR_CRSL_CRD_AVATAR_SIZE = 56
export const OFFR_CRSL_CRD_AVATAR_RADIUS = OFFR_CRSL_CRD_AVATAR_SIZE / 2

export const OFFER_FEED_MODULE_PADDING_VERTICAL = "containerPaddingMd"
export const TITLE_MARGIN_BOTTOM = "relatedContentMarginLg"

/** The feed lays the module out by this, without measuring it. */
export const OFFER_FEED_MODULE_HEIGHT =
  2 * spacing[OFFER_FEED_MODULE_PADDING_VERTICAL] +
  ACTION_BUTTON_DIAMETER +
  spacing[TITLE_MARGIN_BOTTOM] +
  CAROUSEL_CARD_HEIGHT

export const styles = StyleSheet.create({
  carouselContent: { paddingHorizontal: spacing.screenPadding, gap: spacing.contentMarginSm },
})
