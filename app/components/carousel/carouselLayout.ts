import { fitToViewportWidth } from "./fitToViewportWidth"

export const { width: CAROUSEL_CARD_WIDTH, height: CAROUSEL_CARD_IMAGE_HEIGHT } = fitToViewportWidth(190, 106)
/** The badge that holds a card's icon button. */
export const ICON_CONTAINER_DIAMETER = 32.5
export const ICON_CONTAINER_RADIUS = ICON_CONTAINER_DIAMETER / 2
