export const RADIO_SIZE = 18
export const DOT_SIZE = 10

export const RADIO_BUTTON_MIN_HEIGHT = 42
/** The ring stands in the middle of the label's first line. */
export const RADIO_BUTTON_LABEL_LINE_HEIGHT = 22.4
