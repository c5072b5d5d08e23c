import { SMALL_BUTTON_HEIGHT, spacing } from "@/theme/ThemeIndex"

export const ACTION_BAR_PADDING = spacing.ms
export const ACTION_BAR_HEIGHT = SMALL_BUTTON_HEIGHT + 2 * ACTION_BAR_PADDING
export const ACTION_BAR_CONTAINER_MARGIN = spacing.screenPadding
export const ACTION_ITEM_RIGHT_MARGIN = spacing.s

/** The part of the map that the bar covers. */
export const MAP_PADDING = {
  top: 0,
  right: 0,
  bottom: ACTION_BAR_HEIGHT + ACTION_BAR_CONTAINER_MARGIN,
  left: 0,
}
