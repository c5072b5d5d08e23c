/*
 * Makes the browser settle a sideways list on a centred item, without skipping any in one swipe.
 */
import { StyleSheet, type ViewStyle } from "react-native"

export const snapStyles = StyleSheet.create({
  list: { scrollSnapType: "x mandatory", overscrollBehaviorX: "contain" } as ViewStyle,
  item: { scrollSnapAlign: "center", scrollSnapStop: "always" } as ViewStyle,
})
