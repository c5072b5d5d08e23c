/*
 * Maps each button size to its height, radius, least width, padding and text variant, all from one
 * table.
 */
import {
  LARGE_BUTTON_HEIGHT,
  LARGE_BUTTON_MIN_WIDTH,
  LARGE_BUTTON_RADIUS,
  MEDIUM_BUTTON_HEIGHT,
  MEDIUM_BUTTON_RADIUS,
  SMALL_BUTTON_HEIGHT,
  SMALL_BUTTON_RADIUS,
} from "@/theme/ThemeIndex"

/**
 * `as const` keeps the theme names as literal types; the keys give ButtonSize.
 */
const dimensions = {
  s: {
    height: SMALL_BUTTON_HEIGHT,
    radius: SMALL_BUTTON_RADIUS,
    minWidth: undefined,
    paddingHorizontal: "containerPaddingMd",
    textVariant: "buttonSm",
  },
  m: {
    height: MEDIUM_BUTTON_HEIGHT,
    radius: MEDIUM_BUTTON_RADIUS,
    minWidth: undefined,
    paddingHorizontal: "containerPaddingMd",
    textVariant: "buttonMd",
  },
  l: {
    height: LARGE_BUTTON_HEIGHT,
    radius: LARGE_BUTTON_RADIUS,
    minWidth: LARGE_BUTTON_MIN_WIDTH,
    paddingHorizontal: "containerPaddingLg",
    textVariant: "buttonMd",
  },
} as const

export type ButtonSize = keyof typeof dimensions

export const getButtonDimensions = (size: ButtonSize) => {
  // Types don't hold at run time: without this a size such as "xl" would give undefined and fail
  // later, in the caller.
  if (!(size in dimensions)) throw new Error(`There is no button of the size "${size}"`)
  return dimensions[size]
}
