import { PixelRatio } from "react-native"
import { BODY_MD_LINE_HEIGHT, SMALL_LOGO_DIAMETER, spacing } from "@/theme/ThemeIndex"

export const TICKET_ITEM_HORIZONTAL_MARGIN = spacing.xl
/** Of a ticket in the middle, and of its neighbours on both sides. */
export const TICKET_ITEM_SCALE_INTERPOLATION_OUTPUT = [1, 1.063, 1]

export const TICKET_ITEM_PADDING = "containerPaddingMd"
export const TICKET_SECTION_TITLE_BOTTOM_MARGIN = "m"
export const PERFORATION_HEIGHT = 1.2
export const CUT_OUT_DIAMETER = 14
export const CUT_OUT_RADIUS = CUT_OUT_DIAMETER / 2

/** What is free above the code, and on both sides of it. */
export const QR_CODE_MARGIN = 56

/** The height of a company's banner above the code, by its width. */
export const TICKET_AD_RATIO = 13 / 73

/** Of what the tickets are for, where that stands beside them. */
export const EVENT_INFO_WIDTH = 280

/** Larger texts above the tickets would leave no room for the code. */
export const MAX_EVENT_INFO_TEXT_SCALE = 1.3
const textScale = Math.min(Math.max(PixelRatio.getFontScale(), 1), MAX_EVENT_INFO_TEXT_SCALE)

export const ACTIVITY_INFO_ITEM_HEIGHT = 24 * textScale
export const TICKET_EVENT_INFO_HEIGHT =
  2 * spacing.containerPaddingSm +
  BODY_MD_LINE_HEIGHT * textScale +
  SMALL_LOGO_DIAMETER +
  2 * ACTIVITY_INFO_ITEM_HEIGHT +
  3 * spacing.relatedContentMargin
