/*
 * Holds the colour tokens of the badges in a table by variant and size, and looks them up. The
 * result is made of token names and not of colours, so it depends on nothing but the two
 * arguments.
 */
import type { ReColor } from "@/theme/ThemeIndex"
import type { BadgeSize } from "./useBadgeDimensions"

export type BadgeVariant = "primary" | "secondary" | "tertiary"

type BadgeColors = Record<"backgroundColor" | "borderColor" | "iconColor" | "labelColor", ReColor>

/**
 * In the large form, primary and secondary use their background for the border too, so no edge
 * shows; tertiary has a border token of its own. Its two forms differ in that border alone.
 */
const variants: Record<BadgeVariant, { small: BadgeColors; large: BadgeColors }> = {
  primary: {
    small: {
      backgroundColor: "badgePrimarySmBackground",
      borderColor: "badgePrimarySmBorder",
      iconColor: "badgePrimaryIcon",
      labelColor: "badgePrimaryLabel",
    },
    large: {
      backgroundColor: "badgePrimaryBackground",
      borderColor: "badgePrimaryBackground",
      iconColor: "badgePrimaryIcon",
      labelColor: "badgePrimaryLabel",
    },
  },
  secondary: {
    small: {
      backgroundColor: "badgeSecondarySmBackground",
      borderColor: "badgeSecondarySmBorder",
      iconColor: "badgeSecondaryIcon",
      labelColor: "badgeSecondaryLabel",
    },
    large: {
      backgroundColor: "badgeSecondaryBackground",
      borderColor: "badgeSecondaryBackground",
      iconColor: "badgeSecondaryIcon",
      labelColor: "badgeSecondaryLabel",
    },
  },
  tertiary: {
    small: {
      backgroundColor: "badgeTertiaryBackground",
      borderColor: "badgeTertiarySmBorder",
      iconColor: "badgeTertiaryIcon",
      labelColor: "badgeTertiaryLabel",
    },
    large: {
      backgroundColor: "badgeTertiaryBackground",
      borderColor: "badgeTertiaryBorder",
      iconColor: "badgeTertiaryIcon",
      labelColor: "badgeTertiaryLabel",
    },
  },
}

export const useBadgeColors = ({ variant, size }: { variant: BadgeVariant; size: BadgeSize }) => {
  // A variant that is not in the table, which only untyped data could bring, gets the primary
  // colours.
  const { small, large } = variants[variant] ?? variants.primary
  // `md` takes the small colours here, while `useBadgeDimensions` gives it the height of `lg`.
  return size === "lg" ? large : small
}
