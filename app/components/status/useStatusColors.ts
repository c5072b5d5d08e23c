/*
 * Maps each status variant to the theme's colour keys for the pill, its border, its dot and its
 * label.
 */
import type { ReColor } from "@/theme/ThemeIndex"

export type StatusVariant = "alert" | "information" | "success" | "warning"

type StatusColors = Record<"backgroundColor" | "borderColor" | "dotColor" | "labelColor", ReColor>

/**
 * A variant added to the type won't compile until it has an entry here with all four keys.
 */
const variants: Record<StatusVariant, StatusColors> = {
  alert: {
    backgroundColor: "statusAlertBackground",
    borderColor: "statusAlertBorder",
    dotColor: "statusAlertDot",
    labelColor: "statusAlertLabel",
  },
  information: {
    backgroundColor: "statusInformationBackground",
    borderColor: "statusInformationBorder",
    dotColor: "statusInformationDot",
    labelColor: "statusInformationLabel",
  },
  success: {
    backgroundColor: "statusSuccessBackground",
    borderColor: "statusSuccessBorder",
    dotColor: "statusSuccessDot",
    labelColor: "statusSuccessLabel",
  },
  warning: {
    backgroundColor: "statusWarningBackground",
    borderColor: "statusWarningBorder",
    dotColor: "statusWarningDot",
    labelColor: "statusWarningLabel",
  },
}

/**
 * A plain lookup without React state: the same variant gives the same shared object, which callers
 * must not change.
 */
export const useStatusColors = (variant: StatusVariant) => variants[variant]
