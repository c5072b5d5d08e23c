export const NOTIFICATION_TEXT_NUMBER_OF_LINES = 3
/** Of the banner. */
export const NOTIFICATION_HEIGHT = 79
/** What the banner has room for. */
export const NOTIFICATION_MAX_TEXT_SCALE = 1.25
export const PICTURE_SIZE = 40
