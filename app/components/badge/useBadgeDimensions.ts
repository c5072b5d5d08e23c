/**
 * Gives a badge its height and the type of its label: 20 for `sm`, 28 for both `md` and `lg`.
 */
export const BADGE_HEIGHT = 28
export const BADGE_HEIGHT_SM = 20

export type BadgeSize = "sm" | "md" | "lg"

export const useBadgeDimensions = (size: BadgeSize) =>
  size === "sm"
    ? ({ height: BADGE_HEIGHT_SM, labelVariant: "bodyXsTemp", labelLineHeight: 14 } as const)
    : ({ height: BADGE_HEIGHT, labelVariant: "bodySmTemp", labelLineHeight: 18.2 } as const)
