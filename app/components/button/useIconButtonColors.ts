/*
 * Gives an icon button its highlight, which depends on the variant alone, and its icon colour,
 * which also depends on the state.
 */
import { useMemo } from "react"
import type { ReColor } from "@/theme/ThemeIndex"

export type IconButtonVariant = "primary" | "destructive" | "contrast"

type IconButtonState = { active: boolean; disabled: boolean; toggled: boolean; variant: IconButtonVariant }

const highlights: Record<IconButtonVariant, ReColor> = {
  primary: "buttonIconPrimaryHighlight",
  destructive: "buttonIconDestructiveHighlight",
  contrast: "buttonIconContrastHighlight",
}

/**
 * The order ranks the cases: disabled beats the variant, and the destructive and contrast variants
 * ignore `active` and `toggled`. So a disabled destructive button gets "iconDisabled", not
 * "iconAlert".
 */
const getIconColor = ({ active, disabled, toggled, variant }: IconButtonState): ReColor => {
  if (disabled) return "iconDisabled"
  if (variant === "destructive") return "iconAlert"
  if (variant === "contrast") return "buttonIconContrastIcon"
  return active || toggled ? "accentPrimary" : "icon"
}

export const useIconButtonColors = ({ active, disabled, toggled, variant }: IconButtonState) =>
  useMemo(
    () => ({
      highlight: highlights[variant] ?? highlights.primary,
      iconColor: getIconColor({ active, disabled, toggled, variant }),
    }),
    [active, disabled, toggled, variant],
  )
