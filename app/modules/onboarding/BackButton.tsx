/*
 * Places a chevron button in the top left corner, below the device's safe area. Callers can
 * replace the icon, size and hit area, while their style is merged with the position.
 */
import { StyleSheet } from "react-native"
import { useSafeAreaInsets } from "react-native-safe-area-context"
import { IconButton } from "@/components/ComponentsIndex"
import type { IconButtonProps } from "@/components/button/IconButton"
import { ICON_SIZE, spacing } from "@/theme/ThemeIndex"

/** The back button in the corner of the signed-out pages. */
export const BackButton = ({ style, ...rest }: Partial<IconButtonProps>) => {
  const { top } = useSafeAreaInsets()
  return (
    <IconButton
      name="chevron-left"
      size={ICON_SIZE}
      hitSlop={16}
      style={[styles.corner, { top: top + spacing.ml }, style]}
      {...rest}
    />
  )
}

/**
 * Lifts the button above the page content that it overlaps.
 */
const styles = StyleSheet.create({ corner: { position: "absolute", left: spacing.ml, zIndex: 1 } })
