/*
 * Fits the carousel's card to the viewport once, at load, and derives the department module's
 * height from that card and its vertical padding.
 */
import { fitToViewportWidth } from "@/components/carousel/fitToViewportWidth"
import { getFeedModuleHeight } from "@/modules/feed-module/feedModuleLayout"

export const { width: CAROUSEL_CARD_WIDTH, height: CAROUSEL_CARD_HEIGHT } = fitToViewportWidth(206, 233)

export const DEPARTMENT_FEED_MODULE_PADDING_VERTICAL = "containerPaddingMd"
export const DEPARTMENT_FEED_MODULE_HEIGHT = getFeedModuleHeight(
  DEPARTMENT_FEED_MODULE_PADDING_VERTICAL,
  CAROUSEL_CARD_HEIGHT,
)
