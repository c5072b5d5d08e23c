export const REACTION_BUTTON_HEIGHT = 25
export const EMOTION_DEFAULT_SIZE = 22
/** The size of the picture as a share of the circle around it. */
export const EMOTION_ICON_CONTAINER_RATIO = 16 / 22
