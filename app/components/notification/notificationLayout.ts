export const NOTIFICATION_TEXT_NUMBER_OF_LINES = 3
/** Of the banner. */
export const NOTIFICATION_HEIGHT = 79
export const PICTURE_SIZE = 40
