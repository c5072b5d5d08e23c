/*
 * Gives the card gap as theme key and as number.
 */
import { spacing } from "@/theme/ThemeIndex"

export const MEMBERSHIP_CARD_PADDING = "listItemPadding"
export const MEMBERSHIP_CARD_PADDING_VALUE = spacing[MEMBERSHIP_CARD_PADDING]
