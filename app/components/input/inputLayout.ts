import { spacing } from "@/theme/ThemeIndex"

export const INPUT_BUTTON_HORIZONTAL_PADDING = spacing.containerPaddingLg
export const INPUT_BUTTON_MULTILINE_PADDING_TOP = spacing.containerPaddingLg
export const INPUT_BUTTON_MULTILINE_PADDING_BOTTOM = spacing.containerPaddingMd
/** How far a text stands below the resting place of its label. */
export const INPUT_CONTAINER_LABEL_OFFSET = 9.3
/** What a multiline frame keeps of its height. */
export const PADDING_VERTICAL =
  INPUT_BUTTON_MULTILINE_PADDING_TOP + INPUT_BUTTON_MULTILINE_PADDING_BOTTOM + INPUT_CONTAINER_LABEL_OFFSET

export const TEXT_BOX_HEIGHT = 25.6
