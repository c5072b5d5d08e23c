/*
 * Sizes the banner and the pusher beside it; the banner's top padding includes the height of the
 * system's status bar, so that its text starts below that.
 */
import { StyleSheet } from "react-native"
import { spacing, STATUS_BAR_HEIGHT } from "@/theme/ThemeIndex"

export const NUMBER_OF_LINES = 2

/** How far the content moves down while the banner shows. */
export const NETWORK_STATUS_BAR_COMPENSATION = spacing.containerPaddingXs + spacing.containerPaddingSm + 40

export const networkStatusBarStyles = StyleSheet.create({
  statusBar: {
    paddingTop: STATUS_BAR_HEIGHT + spacing.containerPaddingXs,
    paddingBottom: spacing.containerPaddingSm,
  },
  pusher: { height: NETWORK_STATUS_BAR_COMPENSATION },
})
