import { ACTION_BUTTON_DIAMETER } from "@/components/button/ActionButton"
import { spacing, ZUNKO_MULTIPLIER } from "@/theme/ThemeIndex"

export const QR_VIEWFINDER_SIZE = 210 * ZUNKO_MULTIPLIER
export const QR_VIEWFINDER_BORDER_RADIUS = 30
export const QR_HEADER_MARGIN_TOP = "contentMarginSm"
/** From the safe area's top to the viewfinder: the header lies between. */
export const QR_VIEWFINDER_MARGIN_TOP =
  spacing[QR_HEADER_MARGIN_TOP] + ACTION_BUTTON_DIAMETER + spacing.contentMarginMd
