/*
 * Holds the sizes that the activity cards and their rows share, so heights and pictures agree
 * between them.
 */
import { StyleSheet } from "react-native"
import { AVATAR_GROUP_BORDER_WIDTH } from "@/components/avatar/avatarLayout"
import { COVER_IMG_ASPECT_RATIO, spacing } from "@/theme/ThemeIndex"

export const ACTIVITY_CARD_HEIGHT = 116
export const ACTIVITY_WITH_TICKET_CARD_HEIGHT = 165
export const COVER_IMAGE_WIDTH = 100
/**
 * The ratio is height to width, so at a width of 100 a ratio of 0.5 would give 50.
 */
export const COVER_IMAGE_HEIGHT = COVER_IMG_ASPECT_RATIO * COVER_IMAGE_WIDTH

/**
 * The border lies inside the size, so it is added on both sides to leave 28 for the logo.
 */
export const COHOSTS_LOGO_SIZE = 28 + 2 * AVATAR_GROUP_BORDER_WIDTH
export const COHOSTS_FONT_SIZE = 12
export const COHOSTS_LINE_HEIGHT = 15.6

export const activityFeedCardStyles = StyleSheet.create({
  saveButton: {
    position: "absolute",
    bottom: spacing.containerPaddingSm,
    right: spacing.containerPaddingSm,
  },
})
