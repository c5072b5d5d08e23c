import { Dimensions } from "react-native"

import { STATUS_BAR_HEIGHT } from "@/platform/device/device"

import { spacing } from "./spacing"

export { STATUS_BAR_HEIGHT }
export { TITLE_LINE_HEIGHT } from "./typography"

// Taken once: turning or resizing the window later changes none of these. What must fill it asks `useWindowDimensions`.
const window = Dimensions.get("window")

export const WINDOW_WIDTH = window.width
/** With what lies beneath the system's bars: the app draws from edge to edge, on Android as well. */
export const WINDOW_HEIGHT = window.height
/** Scales sizes that were designed for a window 360 points wide. */
export const ZUNKO_MULTIPLIER = WINDOW_WIDTH / 360

export const ICON_SIZE = 22
export const COVER_IMG_ASPECT_RATIO = 0.625
/** Sideways, covers as high as the window's width asks for would leave the content no room. */
const COVER_IMG_BASE = Math.min(WINDOW_WIDTH, WINDOW_HEIGHT)
export const COVER_IMG_HEIGHT = COVER_IMG_BASE * COVER_IMG_ASPECT_RATIO
export const COVER_IMG_HEIGHT_SM = COVER_IMG_BASE * 0.4375

export const HEADER_HEIGHT = 56
export const HEADER_WITH_CHIN_HEIGHT = 42
export const IOS_MODAL_DETAIL_HEADER_HEIGHT = 64
export const HEADER_PERCEIVED_TOP_PADDING = "containerPaddingSm"
export const HEADER_TOP_PADDING = STATUS_BAR_HEIGHT + spacing[HEADER_PERCEIVED_TOP_PADDING]
export const HEADER_HEIGHT_WITH_PADDING = HEADER_HEIGHT + HEADER_TOP_PADDING
export const HEADER_WITH_CHIN_HEIGHT_WITH_PADDING = HEADER_WITH_CHIN_HEIGHT + HEADER_TOP_PADDING
export const SEARCH_HEADER_HEIGHT_WITH_PADDING =
  HEADER_WITH_CHIN_HEIGHT_WITH_PADDING + spacing.containerPaddingSm
export const HEADER_ICON_HIT_SLOP = 14

export const HANDLE_INDICATOR_HEIGHT = 4
export const HANDLE_INDICATOR_TOP_MARGIN = "ms"
export const HANDLE_INDICATOR_SPACE =
  HANDLE_INDICATOR_HEIGHT + spacing[HANDLE_INDICATOR_TOP_MARGIN] + spacing.xs
export const HANDLE_HEIGHT = HEADER_HEIGHT + HANDLE_INDICATOR_SPACE
export const MODAL_HEADER_HEIGHT_WITH_PADDING = HANDLE_HEIGHT

/** The pull distance over which the cover-image headers stretch. */
export const SCROLL_ANIMATION_LIMIT = 500
export const SEPARATOR_WIDTH = 1

export const TAB_BAR_HEIGHT = 64
export const TAB_VIEW_BAR_HEIGHT = 48
export const EXTENSION_HEIGHT = 52
export const MAP_WITHIN_TAB_BAR_PADDING = { top: 0, right: 0, bottom: TAB_BAR_HEIGHT, left: 0 }

export const LARGE_BUTTON_HEIGHT = 48
export const LARGE_BUTTON_RADIUS = 24
export const LARGE_BUTTON_MIN_WIDTH = 169
export const MEDIUM_BUTTON_HEIGHT = 30
export const MEDIUM_BUTTON_RADIUS = 15
export const SMALL_BUTTON_HEIGHT = 28
export const SMALL_BUTTON_RADIUS = 14

export const INPUT_HEIGHT = 58
export const SEARCH_INPUT_HEIGHT = 42
export const SMALL_LOGO_DIAMETER = 32
export const SMALL_LOGO_RADIUS = 16
