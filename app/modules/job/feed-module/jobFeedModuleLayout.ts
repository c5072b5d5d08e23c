/*
 * Holds the sizes of the job carousel. The module's height is worked out from its padding and the
 * card's height, so both have to be changed here for the frame to keep fitting its cards.
 */
import { StyleSheet } from "react-native"
import { fitToViewportWidth } from "@/components/carousel/fitToViewportWidth"
import { getFeedModuleHeight } from "@/modules/feed-module/feedModuleLayout"
import { spacing } from "@/theme/ThemeIndex"

export const { width: CAROUSEL_CARD_WIDTH, height: CAROUSEL_CARD_HEIGHT } = fitToViewportWidth(206, 233)

export const JOB_FEED_MODULE_PADDING_VERTICAL = "containerPaddingMd"
export const JOB_FEED_MODULE_HEIGHT = getFeedModuleHeight(
  JOB_FEED_MODULE_PADDING_VERTICAL,
  CAROUSEL_CARD_HEIGHT,
)

export const styles = StyleSheet.create({ content: { paddingHorizontal: spacing.screenPadding } })
