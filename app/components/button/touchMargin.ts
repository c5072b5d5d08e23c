const MIN_TOUCH_SIZE = 44

/** How far the touch area of a control must stand out on each side. */
export const touchMargin = (size: number, least = 0) => Math.max(least, (MIN_TOUCH_SIZE - size) / 2)
