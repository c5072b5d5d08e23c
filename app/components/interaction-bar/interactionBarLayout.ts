/*
 * Sets both row heights; the bottom one follows the reaction button.
 */
import { REACTION_BUTTON_HEIGHT } from "@/components/reaction/reactionLayout"

export const INTERACTION_BAR_TOP_ROW_HEIGHT = 24
export const INTERACTION_BAR_BOTTOM_ROW_HEIGHT = REACTION_BUTTON_HEIGHT
