/*
 * Looks up the four theme colour names that belong to a toaster's variant. The values are names
 * for the theme to resolve, not colours themselves.
 */
import type { ReColor } from "@/theme/ThemeIndex"

export type ToasterVariant = "neutral" | "alert" | "info" | "success" | "warning"

type ToasterColors = Record<"backgroundColor" | "borderColor" | "ctaColor" | "textColor", ReColor>

/**
 * The Record type makes the compiler demand an entry with all four names for each variant added to
 * the union.
 */
const colors: Record<ToasterVariant, ToasterColors> = {
  neutral: {
    backgroundColor: "toasterNeutralBackground",
    borderColor: "toasterNeutralBorder",
    ctaColor: "toasterNeutralCta",
    textColor: "toasterNeutralText",
  },
  alert: {
    backgroundColor: "toasterAlertBackground",
    borderColor: "toasterAlertBorder",
    ctaColor: "toasterAlertCta",
    textColor: "toasterAlertText",
  },
  info: {
    backgroundColor: "toasterInfoBackground",
    borderColor: "toasterInfoBorder",
    ctaColor: "toasterInfoCta",
    textColor: "toasterInfoText",
  },
  success: {
    backgroundColor: "toasterSuccessBackground",
    borderColor: "toasterSuccessBorder",
    ctaColor: "toasterSuccessCta",
    textColor: "toasterSuccessText",
  },
  warning: {
    backgroundColor: "toasterWarningBackground",
    borderColor: "toasterWarningBorder",
    ctaColor: "toasterWarningCta",
    textColor: "toasterWarningText",
  },
}

/**
 * A value from outside the union finds no entry and gets the neutral set: "error", say, yields
 * toasterNeutralBackground and its siblings.
 */
export const getToasterColors = (variant: ToasterVariant) => colors[variant] ?? colors.neutral
