import { MEMBERSHIP_CARD_HEIGHT } from "@/components/membership/getMembershipCardDimensions"
import { spacing } from "@/theme/ThemeIndex"

export const MEMBERSHIP_CARD_PADDING = "listItemPadding"
export const MEMBERSHIP_CARD_PADDING_VALUE = spacing[MEMBERSHIP_CARD_PADDING]
export const ESTIMATED_MEMBERSHIP_CARD_SIZE = MEMBERSHIP_CARD_HEIGHT + MEMBERSHIP_CARD_PADDING_VALUE
