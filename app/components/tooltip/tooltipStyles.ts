/*
 * Holds the shared look of bubble and triangle. The triangle is a box without size: its bottom
 * border shows, and the transparent side borders cut the slopes.
 */
import { StyleSheet } from "react-native"
import { colors, spacing } from "@/theme/ThemeIndex"

export const styles = StyleSheet.create({
  /** Points up. */
  triangle: {
    width: 0,
    height: 0,
    borderStyle: "solid",
    borderLeftWidth: 8,
    borderRightWidth: 8,
    borderBottomWidth: 15,
    borderLeftColor: "transparent",
    borderRightColor: "transparent",
    borderBottomColor: colors.tooltipBackground,
  },
  down: { transform: [{ rotate: "180deg" }] },
  tooltip: { paddingBottom: spacing.containerPaddingSm + 3 },
})
