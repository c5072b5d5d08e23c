/** Also how far a dismissing swipe carries the toaster. */
export const TOASTER_MAX_HEIGHT = 110
export const TOASTER_MARGIN = "containerPaddingSm"
export const PADDING_TOP = "containerPaddingSm"
