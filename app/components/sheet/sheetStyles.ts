/*
 * Holds the look that all sheets share; frame and background use the same radius, so that their
 * upper corners coincide.
 */
import { StyleSheet } from "react-native"
import { colors } from "@/theme/ThemeIndex"

const CORNER_RADIUS = 15

export const sheetStyles = StyleSheet.create({
  sheet: {
    shadowColor: colors.shadow,
    shadowOpacity: 0.16,
    shadowRadius: 8,
    backgroundColor: colors.shadow,
    borderTopLeftRadius: CORNER_RADIUS,
    borderTopRightRadius: CORNER_RADIUS,
  },
  background: { backgroundColor: colors.background, borderRadius: CORNER_RADIUS },
})
