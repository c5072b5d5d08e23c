/*
 * Holds plain styles for sheet handles, flex boxes and containers. The handle's height is twice
 * its padding plus the indicator's height, which leaves the indicator exactly its own 4 points.
 */
import { StyleSheet } from "react-native"

import { HANDLE_INDICATOR_HEIGHT } from "./layout"
import { spacing } from "./spacing"

/** The handle of every bottom sheet. */
export const handleStyles = StyleSheet.create({
  handleStyle: { padding: spacing.ml, height: 2 * spacing.ml + HANDLE_INDICATOR_HEIGHT },
  handleIndicatorStyle: { width: 40 },
})

export const flexStyles = StyleSheet.create({
  flex: { flex: 1 },
  grow: { flexGrow: 1 },
  shrink: { flexShrink: 1 },
})

export const containerStyles = StyleSheet.create({
  profile: { paddingTop: 11, paddingBottom: spacing.scrollPaddingVertical },
})
