import { StyleSheet } from "react-native"
import { spacing, STATUS_BAR_HEIGHT } from "@/theme/ThemeIndex"

/** How far the content moves down while the connection is lost. */
export const NETWORK_STATUS_BAR_COMPENSATION = 36

export const networkStatusBarStyles = StyleSheet.create({
  statusBar: {
    paddingTop: STATUS_BAR_HEIGHT + spacing.containerPaddingXs,
    paddingBottom: spacing.containerPaddingSm,
  },
  pusher: { height: NETWORK_STATUS_BAR_COMPENSATION },
})
