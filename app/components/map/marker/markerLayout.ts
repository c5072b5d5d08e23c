import { spacing, WINDOW_WIDTH } from "@/theme/ThemeIndex"

export const TEXT_BOX_HEIGHT = 29
export const TEXT_BOX_MAX_WIDTH = WINDOW_WIDTH - 2 * spacing.containerPaddingXl
export const PIN_HEIGHT = 10
export const PIN_BALL_DIAMTER = 8
export const DOT_DIAMETER = 16
/** The whole signpost. */
export const MAP_MARKER_WITH_LABEL_HEIGHT = TEXT_BOX_HEIGHT + PIN_HEIGHT + PIN_BALL_DIAMTER

// The centre of the ball at the signpost's foot stands on the coordinate.
const BALL_CENTRE = MAP_MARKER_WITH_LABEL_HEIGHT - PIN_BALL_DIAMTER / 2
export const MAP_MARKER_WITH_LABEL_ANCHOR_Y = BALL_CENTRE / MAP_MARKER_WITH_LABEL_HEIGHT
export const MAP_MARKER_WITH_LABEL_CENTER_OFFSET_Y = MAP_MARKER_WITH_LABEL_HEIGHT / 2 - BALL_CENTRE

// The signpost over a dot stands on the same spot.
export const CALLOUT_ANCHOR_Y = 2 / 3
export const CALLOUT_OFFSET_Y = 28
