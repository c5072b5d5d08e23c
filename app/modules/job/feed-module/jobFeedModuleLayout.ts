import { StyleSheet } from "react-native"
import { ACTION_BUTTON_DIAMETER } from "@/components/button/ActionButton"
import { fitToViewportWidth } from "@/components/carousel/fitToViewportWidth"
import { spacing } from "@/theme/ThemeIndex"

export const { width: CAROUSEL_CARD_WIDTH, height: CAROUSEL_CARD_HEIGHT } = fitToViewportWidth(206, 233)

export const JOB_FEED_MODULE_PADDING_VERTICAL = "containerPaddingMd"
export const TITLE_MARGIN_BOTTOM = "relatedContentMarginLg"

/** The feed lays the module out by this, without measuring it. */
export const JOB_FEED_MODULE_HEIGHT =
  2 * spacing[JOB_FEED_MODULE_PADDING_VERTICAL] +
  ACTION_BUTTON_DIAMETER +
  spacing[TITLE_MARGIN_BOTTOM] +
  CAROUSEL_CARD_HEIGHT

export const styles = StyleSheet.create({ content: { paddingHorizontal: spacing.screenPadding } })
