import { Platform, StyleSheet } from "react-native"

/** The bar above the safe area at the bottom, its bump included. */
export const TAB_BAR_CONTAINER_HEIGHT = 77
export const TAB_BAR_HOME_BUTTON_HEIGHT = 54
export const TAB_BAR_ITEM_GAP = "relatedContentMarginSm"

export const tabBarStyles = StyleSheet.create({
  homeButtonContainerStyle: { top: -10 },
  backdropContainer: { ...StyleSheet.absoluteFill, opacity: Platform.select({ ios: 0.98, default: 1 }) },
  shadowContainer: { ...StyleSheet.absoluteFill, top: -1, opacity: 0.05 },
})
