import { ACTION_BUTTON_DIAMETER } from "@/components/button/ActionButton"
import { spacing } from "@/theme/ThemeIndex"

export const TITLE_MARGIN_BOTTOM = "relatedContentMarginLg"

/** The feed lays its modules out by this, without measuring them. */
export const getFeedModuleHeight = (paddingVertical: keyof typeof spacing, cardHeight: number) =>
  2 * spacing[paddingVertical] + ACTION_BUTTON_DIAMETER + spacing[TITLE_MARGIN_BOTTOM] + cardHeight
