/*
 * Gives the theme's colour keys for a banner: the background depends on the variant, the text
 * colour doesn't.
 */
import type { ReColor } from "@/theme/ThemeIndex"

export type StatusBarVariant = "info" | "alert" | "success" | "inactive"

const backgrounds: Record<StatusBarVariant, ReColor> = {
  info: "statusBarInfoBackground",
  alert: "statusBarAlertBackground",
  success: "statusBarSuccessBackground",
  inactive: "statusBarInactiveBackground",
}

/**
 * `as const` keeps the label's key from widening to a plain string.
 */
export const getStatusBarColors = (variant: StatusBarVariant) => ({
  backgroundColor: backgrounds[variant],
  textColor: "statusBarLabel" as const,
})
